/*
 * Gives the level its place, 2920, and switches newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2920, newtips: true } satisfies LevelRow;
