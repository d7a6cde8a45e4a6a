/*
 * Gives the level's row: place 1280, with `newtips` switched on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1280, newtips: true } satisfies LevelRow;
