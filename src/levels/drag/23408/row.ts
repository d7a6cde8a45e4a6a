/*
 * Holds plain data for one level; satisfies checks its shape but keeps the inferred type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1470, type: [4], newtips: true } satisfies LevelRow;
