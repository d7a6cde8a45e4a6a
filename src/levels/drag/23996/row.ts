/*
 * Lists the level at place 800, tagged 'new', with newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 800, tag: 'new', newtips: true } satisfies LevelRow;
