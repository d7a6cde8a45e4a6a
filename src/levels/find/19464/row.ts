/*
 * Fixed settings of one level, checked against LevelRow by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4160, countDown: 150, countBtn: true, newtips: true } satisfies LevelRow;
