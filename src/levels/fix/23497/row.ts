/*
 * Gives this level its place and the `newtips` flag, without a tag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2630, newtips: true } satisfies LevelRow;
