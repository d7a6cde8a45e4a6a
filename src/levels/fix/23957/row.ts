/*
 * Gives the level its row: place 330, with newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 330, newtips: true } satisfies LevelRow;
