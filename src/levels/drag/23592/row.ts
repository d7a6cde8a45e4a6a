/*
 * Exports one constant row, which the compiler checks against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2650, newtips: true } satisfies LevelRow;
