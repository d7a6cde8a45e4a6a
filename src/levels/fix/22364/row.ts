/*
 * Gives the level's row, place 3340 with newtips on, checked by the compiler against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3340, newtips: true } satisfies LevelRow;
