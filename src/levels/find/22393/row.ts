import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4190, countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
