/*
 * Gives the level's place, type and tip flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4340, type: [3], newtips: true } satisfies LevelRow;
