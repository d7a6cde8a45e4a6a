/*
 * Sets the level's place, tag and newtips flag, checked against the row type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2430, tag: 'hot', newtips: true } satisfies LevelRow;
