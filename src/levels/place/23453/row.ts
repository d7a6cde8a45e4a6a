import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1290, type: [4], tag: 'horror', pictured: true } satisfies LevelRow;
