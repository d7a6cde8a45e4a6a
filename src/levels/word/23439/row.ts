import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1370, type: [3], tag: 'hot', countDown: 240, countBtn: true } satisfies LevelRow;
