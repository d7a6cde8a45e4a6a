import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4010, type: [3], countDown: 240, countBtn: true } satisfies LevelRow;
