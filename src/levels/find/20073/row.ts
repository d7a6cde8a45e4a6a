/*
 * Gives the level's place number and one flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2140, newtips: true } satisfies LevelRow;
