import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2280, type: [4], pictured: true } satisfies LevelRow;
