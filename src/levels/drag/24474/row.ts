/*
 * Sets the level's row: place 4150, type 4, newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4150, type: [4], newtips: true } satisfies LevelRow;
