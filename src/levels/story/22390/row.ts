/*
 * Holds the settings of this level, checked against LevelRow by the compiler.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2410, type: [2], newtips: true } satisfies LevelRow;
