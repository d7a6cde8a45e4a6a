import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1820, type: [3] } satisfies LevelRow;
