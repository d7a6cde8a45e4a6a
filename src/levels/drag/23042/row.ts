/*
 * Holds the level's row as plain data, which `satisfies` checks against LevelRow at compile time.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1000, tag: 'hot', newtips: true } satisfies LevelRow;
