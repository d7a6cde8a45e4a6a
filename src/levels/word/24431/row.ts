import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3570, type: [3], countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
