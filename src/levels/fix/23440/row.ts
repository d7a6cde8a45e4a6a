/*
 * Gives this level its place, its tag and the `newtips` flag, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2760, tag: 'new', newtips: true } satisfies LevelRow;
