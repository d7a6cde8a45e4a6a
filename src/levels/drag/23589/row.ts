/*
 * Gives the level's list entry as constants, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1740, tag: 'new', newtips: true } satisfies LevelRow;
