/*
 * Exports one level's row as a constant, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3850, type: [4], tag: 'horror', newtips: true } satisfies LevelRow;
