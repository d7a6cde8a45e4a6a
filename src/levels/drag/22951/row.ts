import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3660, tag: 'hot', newtips: true } satisfies LevelRow;
