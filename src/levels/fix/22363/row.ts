/*
 * Gives the level's row, place 1980 with newtips on, checked by the compiler against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1980, newtips: true } satisfies LevelRow;
