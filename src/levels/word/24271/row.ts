/*
 * Gives the list of levels this level's place, type, item and countdown.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1830, type: [3], item: ['Tips2'], countDown: 120, countBtn: true } satisfies LevelRow;
