/*
 * One level's place, tag and flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3400, tag: 'hot', newtips: true } satisfies LevelRow;
