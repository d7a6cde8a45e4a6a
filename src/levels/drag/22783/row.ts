import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2950, countDown: 600, countBtn: true, newtips: true } satisfies LevelRow;
