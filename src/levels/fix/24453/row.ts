/*
 * Gives the level its place and turns `newtips` on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2470, newtips: true } satisfies LevelRow;
