import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4060, type: [3], tag: 'horror', countDown: 180, countBtn: true } satisfies LevelRow;
