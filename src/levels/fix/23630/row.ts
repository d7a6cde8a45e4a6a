import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1560, newtips: true } satisfies LevelRow;
