/*
 * Sets this level's place, tag and tips flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3130, tag: 'hot', newtips: true } satisfies LevelRow;
