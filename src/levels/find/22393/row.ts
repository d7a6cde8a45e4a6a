import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3840, countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
