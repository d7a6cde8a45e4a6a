/*
 * Gives the level's list entry as constants, type-checked without being widened.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2800, newtips: true } satisfies LevelRow;
