import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1020, newtips: true } satisfies LevelRow;
