/*
 * Sets this level's place to 2150 and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2150, newtips: true } satisfies LevelRow;
