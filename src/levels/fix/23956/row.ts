/*
 * Gives the level's list entry: its place and the `newtips` flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 690, newtips: true } satisfies LevelRow;
