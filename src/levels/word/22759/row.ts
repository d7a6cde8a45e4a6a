/*
 * Gives the level's place, type and tip flag as a LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3430, type: [3], newtips: true } satisfies LevelRow;
