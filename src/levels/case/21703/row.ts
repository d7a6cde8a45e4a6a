/*
 * Holds the level's row, checked against LevelRow at compile time.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1920, tag: 'horror', newtips: true } satisfies LevelRow;
