import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2350, countDown: 600, countBtn: true, newtips: true } satisfies LevelRow;
