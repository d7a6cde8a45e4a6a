/*
 * Plain settings for the level, among them a countdown of 240.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2020, countDown: 240, countBtn: true, newtips: true } satisfies LevelRow;
