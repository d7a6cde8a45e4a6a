/*
 * Gives the level's place, type and items, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4250, type: [4], item: ['Tips2', 'Out', 'Upset', 'AddOne'] } satisfies LevelRow;
