/*
 * Gives this level its place, 2910, and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2910, newtips: true } satisfies LevelRow;
