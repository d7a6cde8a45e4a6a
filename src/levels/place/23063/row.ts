/*
 * Supplies one level's table row, checked against LevelRow but not widened.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2090, type: [4], newtips: true } satisfies LevelRow;
