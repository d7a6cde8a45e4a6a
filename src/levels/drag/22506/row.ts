/*
 * Supplies the row of settings for this level and has the compiler check it against the shared row
 * type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2540, newtips: true } satisfies LevelRow;
