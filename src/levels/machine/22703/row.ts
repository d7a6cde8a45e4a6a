/*
 * Holds this level's row of plain settings, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1200, type: [4], item: ['Tips2', 'Out', 'Upset', 'AddOne'] } satisfies LevelRow;
