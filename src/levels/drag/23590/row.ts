/*
 * Exports one constant row, which the compiler checks against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1790, newtips: true } satisfies LevelRow;
