/*
 * Gives this level's list entry as one constant, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1020, tag: 'hot', newtips: true } satisfies LevelRow;
