/*
 * Gives the level its place in the list, without a tag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 660, newtips: true } satisfies LevelRow;
