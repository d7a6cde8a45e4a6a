/*
 * Gives the level its place, tag and newtips flag, type-checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 540, tag: 'hot', newtips: true } satisfies LevelRow;
