/*
 * Places the level at 150 with `newtips` on, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 150, newtips: true } satisfies LevelRow;
