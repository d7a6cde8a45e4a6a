import type { LevelRow } from '../../../common/contract.ts';

export default { place: 850, type: [3], item: ['Tips2'], countDown: 120, countBtn: true } satisfies LevelRow;
