/*
 * Gives the level its place, 4040, and a countdown of 180.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4040, countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
