/*
 * Gives the level its place, 3240, and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3240, newtips: true } satisfies LevelRow;
