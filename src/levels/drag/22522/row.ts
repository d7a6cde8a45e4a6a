/*
 * Gives the level's row: place 920, with `newtips` switched on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 920, newtips: true } satisfies LevelRow;
