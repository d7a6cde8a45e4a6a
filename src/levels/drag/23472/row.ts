import type { LevelRow } from '../../../common/contract.ts';

export default { place: 410, tag: 'new', newtips: true } satisfies LevelRow;
