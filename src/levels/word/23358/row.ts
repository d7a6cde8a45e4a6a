import type { LevelRow } from '../../../common/contract.ts';

export default { place: 890, type: [3], tag: 'new', countDown: 180, countBtn: true } satisfies LevelRow;
