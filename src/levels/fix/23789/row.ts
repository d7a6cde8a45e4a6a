/*
 * Gives the level its place, 1330, and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1330, newtips: true } satisfies LevelRow;
