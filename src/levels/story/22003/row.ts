/*
 * Exports this level's row as plain data, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4380, type: [2], tag: 'hot', newtips: true } satisfies LevelRow;
