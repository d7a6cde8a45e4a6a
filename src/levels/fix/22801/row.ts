/*
 * Places this level at 4260 and turns newtips on, checked by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4260, newtips: true } satisfies LevelRow;
