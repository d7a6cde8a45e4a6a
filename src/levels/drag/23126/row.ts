/*
 * Gives the level its place and newtips flag as a row.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1120, newtips: true } satisfies LevelRow;
