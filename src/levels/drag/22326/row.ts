/*
 * Places the level at 1500 with `newtips` on, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1500, newtips: true } satisfies LevelRow;
