import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3660, newtips: true } satisfies LevelRow;
