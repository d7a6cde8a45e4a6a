/*
 * One row of level data, checked against LevelRow when compiled.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2590, type: [4], newtips: true } satisfies LevelRow;
