/*
 * Gives the level its place, 4290, and switches newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4290, newtips: true } satisfies LevelRow;
