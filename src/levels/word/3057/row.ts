import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2240, type: [3] } satisfies LevelRow;
