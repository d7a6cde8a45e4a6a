/*
 * Holds the fixed settings of one level, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1730, countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
