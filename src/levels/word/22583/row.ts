/*
 * Gives the level's place, type and tips flag, typed as LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3200, type: [3], newtips: true } satisfies LevelRow;
