/*
 * Lists the level at place 2220 with newtips, without a tag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2220, newtips: true } satisfies LevelRow;
