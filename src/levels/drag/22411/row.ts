/*
 * Gives the level's row; its countDown repeats AllTime from index.ts.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 440, type: [4], countDown: 300, countBtn: true, newtips: true } satisfies LevelRow;
