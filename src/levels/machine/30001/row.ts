/*
 * Gives the level its place in the list, marked new.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1670, tag: 'new', newtips: true } satisfies LevelRow;
