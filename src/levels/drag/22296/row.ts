/*
 * Gives the level its place, 4120, and turns on `newtips`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4120, newtips: true } satisfies LevelRow;
