/*
 * Gives this level's place and flags, checked against LevelRow by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3870, tag: 'hot', newtips: true } satisfies LevelRow;
