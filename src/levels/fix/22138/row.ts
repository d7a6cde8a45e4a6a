/*
 * Gives this level's row in the list, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 390, type: [6], tag: 'new', countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
