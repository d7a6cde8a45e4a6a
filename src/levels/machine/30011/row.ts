/*
 * Places the level at 1590, with newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1590, newtips: true } satisfies LevelRow;
