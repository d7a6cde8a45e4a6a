/*
 * Gives the level its place, tag and newtips, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1910, tag: 'hot', newtips: true } satisfies LevelRow;
