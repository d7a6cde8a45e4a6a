/*
 * Holds the level's row as plain data, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1910, newtips: true } satisfies LevelRow;
