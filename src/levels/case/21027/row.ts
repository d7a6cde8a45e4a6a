/*
 * Gives the level's list entry as one constant, which `satisfies` checks against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2980, tag: 'new', newtips: true } satisfies LevelRow;
