/*
 * Holds this level's row; its countdown of 600 equals the level's AllTime.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3120, countDown: 600, countBtn: true, newtips: true } satisfies LevelRow;
