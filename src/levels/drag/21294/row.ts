/*
 * Gives the level its place, tag and newtips flag, type-checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1680, tag: 'new', newtips: true } satisfies LevelRow;
