import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4280, type: [4], tag: 'hot', pictured: true } satisfies LevelRow;
