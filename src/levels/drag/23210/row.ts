/*
 * Gives this level's place, types and tag as plain data.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1080, type: [4], tag: 'hot', newtips: true } satisfies LevelRow;
