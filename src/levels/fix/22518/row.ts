import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1230, tag: 'new', newtips: true } satisfies LevelRow;
