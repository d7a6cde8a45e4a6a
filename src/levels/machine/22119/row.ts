import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4020, tag: 'new', newtips: true } satisfies LevelRow;
