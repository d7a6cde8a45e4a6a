import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2650, type: [3], tag: 'hot', countDown: 240, countBtn: true } satisfies LevelRow;
