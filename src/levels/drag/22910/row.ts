/*
 * Plain settings for one level, checked against LevelRow while compiling.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 880, tag: 'new', newtips: true } satisfies LevelRow;
