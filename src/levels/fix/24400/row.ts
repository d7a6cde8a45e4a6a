/*
 * Gives this level its list entry: place 2400, with the new-tips flag set.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2400, newtips: true } satisfies LevelRow;
