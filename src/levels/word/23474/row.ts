import type { LevelRow } from '../../../common/contract.ts';

export default { place: 490, type: [3], countDown: 240, countBtn: true } satisfies LevelRow;
