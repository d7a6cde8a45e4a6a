/*
 * Lists this level with its place, tag and a countdown of 240.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1580, type: [3], tag: 'new', countDown: 240, countBtn: true } satisfies LevelRow;
