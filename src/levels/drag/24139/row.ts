/*
 * Registers the level at place 170 with newtips on, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 170, newtips: true } satisfies LevelRow;
