/*
 * Holds this level's entry for the level list, as plain data.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 230, type: [3], tag: 'hot', newtips: true } satisfies LevelRow;
