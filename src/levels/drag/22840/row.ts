/*
 * Holds this level's row: place 1240 and a countdown of 240.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1240, countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
