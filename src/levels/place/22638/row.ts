/*
 * Sets this level's place, type and newtips flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2640, type: [4], newtips: true } satisfies LevelRow;
