/*
 * Gives the level its row: place 2080, with newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2080, newtips: true } satisfies LevelRow;
