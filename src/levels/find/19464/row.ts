import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1870, countDown: 150, countBtn: true, newtips: true } satisfies LevelRow;
