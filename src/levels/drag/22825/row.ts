/*
 * Gives this level its place, 3290, and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3290, newtips: true } satisfies LevelRow;
