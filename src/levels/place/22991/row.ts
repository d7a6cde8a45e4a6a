/*
 * Exports the level's settings as plain data, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2450, type: [4], tag: 'hot', pictured: true } satisfies LevelRow;
