/*
 * Sets this level's row: place 320, with `newtips` switched on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 320, newtips: true } satisfies LevelRow;
