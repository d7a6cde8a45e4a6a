/*
 * Gives the level its place, tag and tip flag for the list.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3610, tag: 'horror', newtips: true } satisfies LevelRow;
