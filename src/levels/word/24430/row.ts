/*
 * Exports one plain record, which satisfies checks against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 620, type: [3], newtips: true } satisfies LevelRow;
