/*
 * Supplies this level's row of settings, checked against LevelRow by the compiler.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1150, type: [3], newtips: true } satisfies LevelRow;
