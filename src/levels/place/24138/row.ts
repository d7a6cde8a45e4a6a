/*
 * Ties this level to place 2370 as type 4.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2370, type: [4], newtips: true } satisfies LevelRow;
