/*
 * Plain settings for one level, checked against LevelRow by the compiler.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3060, countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
