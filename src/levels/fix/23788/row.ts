/*
 * Gives the level its place, 1860, and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1860, newtips: true } satisfies LevelRow;
