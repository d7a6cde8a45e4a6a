/*
 * Holds plain row data for this level, checked against LevelRow without widening it.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3870, type: [3], newtips: true } satisfies LevelRow;
