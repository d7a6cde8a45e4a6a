/*
 * Holds the level's plain settings, checked against LevelRow at compile time.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 950, type: [2], tag: 'horror', newtips: true } satisfies LevelRow;
