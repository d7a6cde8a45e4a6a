/*
 * Exports one constant row, which the compiler checks against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4050, newtips: true } satisfies LevelRow;
