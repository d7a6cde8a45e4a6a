/*
 * Files the level at place 2670, which must be unique among all levels.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2670, type: [4], tag: 'horror', newtips: true } satisfies LevelRow;
