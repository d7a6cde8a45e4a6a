/*
 * Gives this level its row: place 4010, tagged new, newtips on.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4010, tag: 'new', newtips: true } satisfies LevelRow;
