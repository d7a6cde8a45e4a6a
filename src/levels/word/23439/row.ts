/*
 * Sets the level's place, tag and countdown, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1100, type: [3], tag: 'hot', countDown: 240, countBtn: true } satisfies LevelRow;
