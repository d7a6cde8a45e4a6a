import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2860, type: [4], tag: 'horror', pictured: true } satisfies LevelRow;
