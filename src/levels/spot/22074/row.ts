/*
 * Registers this level in the list: position, type and countdown.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3100, type: [2], countDown: 300, countBtn: true, newtips: true } satisfies LevelRow;
