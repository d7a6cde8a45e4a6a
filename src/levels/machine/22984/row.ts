/*
 * Gives the level its place, 2620, and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2620, newtips: true } satisfies LevelRow;
