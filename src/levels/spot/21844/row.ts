/*
 * Registers this level in the list: position, type, tag and countdown.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3720, type: [2], tag: 'hot', countDown: 300, countBtn: true, newtips: true } satisfies LevelRow;
