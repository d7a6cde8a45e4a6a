/*
 * Gives this level's place and marks, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 900, tag: 'hot', newtips: true } satisfies LevelRow;
