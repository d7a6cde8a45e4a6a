/*
 * Gives this level the place 2480 and switches `newtips` on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2480, newtips: true } satisfies LevelRow;
