/*
 * Gives this level its list entry: place 850, newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 850, newtips: true } satisfies LevelRow;
