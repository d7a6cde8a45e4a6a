/*
 * Exports one level's row, place 1720 with newtips set, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1720, newtips: true } satisfies LevelRow;
