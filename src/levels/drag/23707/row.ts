/*
 * Gives this level's place, type list and newtips flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1160, type: [4], newtips: true } satisfies LevelRow;
