/*
 * The level's entry as plain data, checked against LevelRow when compiled.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 790, type: [4], tag: 'hot', newtips: true } satisfies LevelRow;
