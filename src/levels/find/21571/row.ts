/*
 * Gives this level's place, type and tip setting, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1610, type: [2], newtips: true } satisfies LevelRow;
