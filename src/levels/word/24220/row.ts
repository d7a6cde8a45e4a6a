import type { LevelRow } from '../../../common/contract.ts';

export default { place: 870, type: [3], tag: 'hot', countDown: 180, countBtn: true } satisfies LevelRow;
