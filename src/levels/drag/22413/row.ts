import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4090, tag: 'hot', countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
