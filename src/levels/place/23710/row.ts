/*
 * Exports one plain record, checked against LevelRow while keeping its own inferred type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 830, type: [5], tag: 'hot', newtips: true } satisfies LevelRow;
