/*
 * Gives the level's row its place, tag and tips flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4360, tag: 'hot', newtips: true } satisfies LevelRow;
