/*
 * Gives the level's settings, checked against `LevelRow` without widening their types.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1060, countDown: 150, countBtn: true, newtips: true } satisfies LevelRow;
