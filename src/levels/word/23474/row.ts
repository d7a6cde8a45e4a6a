import type { LevelRow } from '../../../common/contract.ts';

export default { place: 560, type: [3], countDown: 240, countBtn: true } satisfies LevelRow;
