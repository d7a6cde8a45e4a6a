/*
 * Gives the level's row of settings, which satisfies checks without widening.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1190, type: [2], newtips: true } satisfies LevelRow;
