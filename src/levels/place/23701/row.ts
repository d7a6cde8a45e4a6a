/*
 * Exports one constant row of settings, which satisfies checks against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2520, type: [5], newtips: true } satisfies LevelRow;
