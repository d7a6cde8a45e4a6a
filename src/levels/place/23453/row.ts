/*
 * Exports this level's row as plain data, type-checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3230, type: [4], tag: 'horror', pictured: true } satisfies LevelRow;
