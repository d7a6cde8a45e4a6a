/*
 * Exports one level's row as plain data whose shape `LevelRow` checks.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4380, newtips: true } satisfies LevelRow;
