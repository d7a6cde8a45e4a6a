/*
 * Supplies one level's row as a constant that satisfies checks against LevelRow without widening
 * it.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1630, type: [3], newtips: true } satisfies LevelRow;
