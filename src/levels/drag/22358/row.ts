/*
 * Exports the level's place, 760, and its newtips flag, type-checked.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 760, newtips: true } satisfies LevelRow;
