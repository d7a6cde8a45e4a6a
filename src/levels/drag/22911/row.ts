/*
 * Plain settings for one level, checked against LevelRow while compiling.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3040, newtips: true } satisfies LevelRow;
