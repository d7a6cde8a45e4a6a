/*
 * Exports the level's place, 2390, and its newtips flag, type-checked.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2390, newtips: true } satisfies LevelRow;
