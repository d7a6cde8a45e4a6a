/*
 * Holds the level's listing entry, checked against LevelRow while compiling.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1930, type: [2], tag: 'hot', newtips: true } satisfies LevelRow;
