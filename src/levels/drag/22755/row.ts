import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1060, newtips: true } satisfies LevelRow;
