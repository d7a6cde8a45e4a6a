/*
 * Gives the level its place and newtips, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2710, newtips: true } satisfies LevelRow;
