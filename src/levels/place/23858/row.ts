/*
 * Gives this level's table entry, with its shape checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1790, type: [5], newtips: true } satisfies LevelRow;
