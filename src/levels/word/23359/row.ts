/*
 * Lists this level with its place, tag and a countdown of 300.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 910, type: [3], tag: 'hot', countDown: 300, countBtn: true } satisfies LevelRow;
