/*
 * Gives this level's row in the story listing, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3150, type: [2], newtips: true } satisfies LevelRow;
