/*
 * Holds the level's settings, checked against LevelRow by the compiler.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2780, type: [2], countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
