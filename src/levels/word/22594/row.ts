/*
 * A plain record of level data, checked against LevelRow while the object keeps its own inferred
 * type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2440, type: [3], newtips: true } satisfies LevelRow;
