/*
 * Sets this level's row: place 2100, with `newtips` switched on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2100, newtips: true } satisfies LevelRow;
