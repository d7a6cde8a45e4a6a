/*
 * Supplies this level's table entry, checked against LevelRow without being widened to it.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2020, type: [4], newtips: true } satisfies LevelRow;
