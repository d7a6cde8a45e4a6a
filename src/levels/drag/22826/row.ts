/*
 * Gives this level its place, 1550, and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1550, newtips: true } satisfies LevelRow;
