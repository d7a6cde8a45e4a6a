/*
 * Gives the level its place, tag and newtips flag as a row.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3600, tag: 'new', newtips: true } satisfies LevelRow;
