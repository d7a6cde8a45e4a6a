/*
 * Holds one plain settings row, which satisfies checks without widening it.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1210, newtips: true } satisfies LevelRow;
