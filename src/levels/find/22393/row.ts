import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4180, countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
