/*
 * Supplies one level's table row, checked against LevelRow but not widened.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 760, type: [4], tag: 'hot', pictured: true } satisfies LevelRow;
