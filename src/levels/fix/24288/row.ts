/*
 * Gives the level its place, 3530, and switches newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3530, newtips: true } satisfies LevelRow;
