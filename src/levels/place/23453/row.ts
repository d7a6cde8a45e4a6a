import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3940, type: [4], tag: 'horror', pictured: true } satisfies LevelRow;
