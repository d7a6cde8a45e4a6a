/*
 * Gives the level's row: place 570, type 4, newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 570, type: [4], newtips: true } satisfies LevelRow;
