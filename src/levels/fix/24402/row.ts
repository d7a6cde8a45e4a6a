/*
 * Gives this level its list entry: place 1860, tagged hot, with the new-tips flag set.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1860, tag: 'hot', newtips: true } satisfies LevelRow;
