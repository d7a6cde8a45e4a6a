/*
 * Gives this level its list entry: place, 'hot' tag, newtips.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 40, tag: 'hot', newtips: true } satisfies LevelRow;
