/*
 * Gives this level its list entry: place 610, with the new-tips flag set.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 610, newtips: true } satisfies LevelRow;
