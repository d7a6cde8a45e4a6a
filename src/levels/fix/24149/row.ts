/*
 * Sets this level's place to 2850 and turns newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2850, newtips: true } satisfies LevelRow;
