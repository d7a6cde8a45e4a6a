import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3790, newtips: true } satisfies LevelRow;
