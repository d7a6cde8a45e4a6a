import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1320, newtips: true } satisfies LevelRow;
