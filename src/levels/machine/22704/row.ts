/*
 * Gives the level's place, tag, type and items, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3450, tag: 'horror', type: [4], item: ['Tips2', 'Out', 'Upset', 'AddOne'] } satisfies LevelRow;
