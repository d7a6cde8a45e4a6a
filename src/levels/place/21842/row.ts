/*
 * Gives the level's row: place 2110, one type and `newtips`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2110, type: [5], newtips: true } satisfies LevelRow;
