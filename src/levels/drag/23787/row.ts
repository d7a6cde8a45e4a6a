/*
 * Gives the level its place, 2510, and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2510, newtips: true } satisfies LevelRow;
