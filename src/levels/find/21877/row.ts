/*
 * Gives the level's row as plain data, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3560, tag: 'new', countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
