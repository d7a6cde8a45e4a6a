/*
 * Supplies plain level data, checked against LevelRow while keeping its own inferred type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1770, type: [4], pictured: true } satisfies LevelRow;
