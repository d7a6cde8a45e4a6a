/*
 * Holds the level's row as plain data, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2170, type: [2], newtips: true } satisfies LevelRow;
