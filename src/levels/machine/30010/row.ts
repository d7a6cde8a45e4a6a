/*
 * Places the level at 2490, tagged new, with newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2490, tag: 'new', newtips: true } satisfies LevelRow;
