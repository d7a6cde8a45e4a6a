/*
 * Sets place 370 and type 4, and turns on `newtips`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 370, type: [4], newtips: true } satisfies LevelRow;
