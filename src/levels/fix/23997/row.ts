/*
 * Gives the level its row: place 2990, tagged new, newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2990, tag: 'new', newtips: true } satisfies LevelRow;
