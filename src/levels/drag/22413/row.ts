import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2070, tag: 'hot', countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
