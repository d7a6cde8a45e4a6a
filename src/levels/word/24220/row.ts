/*
 * Gives this level's settings, countdown included, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2880, type: [3], tag: 'hot', countDown: 180, countBtn: true } satisfies LevelRow;
