/*
 * Holds the fixed settings of one level, checked against LevelRow at compile time.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 580, tag: 'hot', countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
