/*
 * Gives the level's settings, checked against `LevelRow` without widening their types.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3990, type: [2], countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
