/*
 * Exports this level's row of plain settings, type-checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2430, type: [2], newtips: true } satisfies LevelRow;
