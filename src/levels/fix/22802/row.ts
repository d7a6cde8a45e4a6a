/*
 * Places this level at 100 and turns newtips on, checked by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 100, newtips: true } satisfies LevelRow;
