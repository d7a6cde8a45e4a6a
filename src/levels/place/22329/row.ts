/*
 * Holds this level's settings, which satisfies checks against LevelRow without widening them.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2310, type: [4], tag: 'new', newtips: true } satisfies LevelRow;
