/*
 * Gives the level its place and newtips flag, type-checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3830, newtips: true } satisfies LevelRow;
