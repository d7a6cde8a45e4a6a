/*
 * Gives the level its row, plain data that must satisfy LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2940, type: [4], pictured: true } satisfies LevelRow;
