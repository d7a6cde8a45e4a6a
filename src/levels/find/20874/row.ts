/*
 * Gives the level's settings as one plain row, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2720, tag: 'new', countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
