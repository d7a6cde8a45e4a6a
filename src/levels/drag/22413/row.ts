/*
 * Gives the level's row, with the 240 of AllTime in index.ts.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3390, tag: 'hot', countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
