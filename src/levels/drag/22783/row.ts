/*
 * Holds one level's plain settings, checked against LevelRow at compile time.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3330, countDown: 600, countBtn: true, newtips: true } satisfies LevelRow;
