/*
 * Supplies the level's row as plain data, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1390, type: [3], tag: 'hot', newtips: true } satisfies LevelRow;
