import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1870, newtips: true } satisfies LevelRow;
