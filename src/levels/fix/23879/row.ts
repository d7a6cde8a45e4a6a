/*
 * Gives the level's list entry: its place, tag and `newtips` flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1450, tag: 'hot', newtips: true } satisfies LevelRow;
