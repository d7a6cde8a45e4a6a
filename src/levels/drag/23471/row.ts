/*
 * Holds this level's row as plain data, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1350, newtips: true } satisfies LevelRow;
