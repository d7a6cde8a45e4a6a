/*
 * Gives the level its place, 3880, and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3880, newtips: true } satisfies LevelRow;
