/*
 * Gives the level its place and newtips, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3550, newtips: true } satisfies LevelRow;
