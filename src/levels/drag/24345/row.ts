/*
 * Puts the level at place 1420 and sets its `newtips` flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1420, newtips: true } satisfies LevelRow;
