/*
 * Supplies the level's row, place 2690 with the `newtips` flag on, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2690, newtips: true } satisfies LevelRow;
