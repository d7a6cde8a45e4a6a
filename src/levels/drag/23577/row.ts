/*
 * Lists the level at place 4270 and has its shape checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4270, type: [4], tag: 'hot', newtips: true } satisfies LevelRow;
