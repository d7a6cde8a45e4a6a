/*
 * Exports one plain record, which satisfies checks against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1700, type: [3], countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
