/*
 * Holds one level's settings as plain data, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 340, countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
