/*
 * Holds this level's row as plain data, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2880, type: [4], pictured: true } satisfies LevelRow;
