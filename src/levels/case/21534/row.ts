/*
 * Plain data for one level, checked against LevelRow at compile time.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1260, type: [2], newtips: true } satisfies LevelRow;
