/*
 * Gives the level's row: place 3450, type 4, `newtips` on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3450, type: [4], newtips: true } satisfies LevelRow;
