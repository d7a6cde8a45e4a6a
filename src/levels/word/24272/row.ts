import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1860, type: [3], countDown: 120, countBtn: true } satisfies LevelRow;
