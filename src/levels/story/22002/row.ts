/*
 * Exports the level's row as plain data, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 590, type: [2], tag: 'new', newtips: true } satisfies LevelRow;
