/*
 * Gives the level's row: place 1570, tagged new, newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1570, tag: 'new', newtips: true } satisfies LevelRow;
