import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2460, type: [3], tag: 'hot', countDown: 240, countBtn: true } satisfies LevelRow;
