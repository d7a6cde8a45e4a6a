import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1040, type: [3], tag: 'hot', countDown: 180, countBtn: true } satisfies LevelRow;
