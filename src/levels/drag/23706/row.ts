/*
 * Gives this level its place and its single-entry type list.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3710, type: [4], newtips: true } satisfies LevelRow;
