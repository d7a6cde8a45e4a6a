/*
 * Exports one level's row as plain data whose shape `LevelRow` checks.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3770, newtips: true } satisfies LevelRow;
