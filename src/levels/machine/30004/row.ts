import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2790, newtips: true } satisfies LevelRow;
