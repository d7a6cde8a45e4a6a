/*
 * Supplies the level's row as plain data, with a countDown of 300.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1460, type: [3], tag: 'new', countDown: 300, countBtn: true, newtips: true } satisfies LevelRow;
