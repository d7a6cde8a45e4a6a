/*
 * Exports one plain settings object, which `satisfies` checks against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2960, type: [3], newtips: true } satisfies LevelRow;
