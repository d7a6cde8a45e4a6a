/*
 * Holds one level's row as plain data, type-checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3590, type: [4], tag: 'hot', newtips: true } satisfies LevelRow;
