/*
 * Exports the level's row, with place 3620 and newtips set, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3620, newtips: true } satisfies LevelRow;
