/*
 * Gives this level place 560, type 4, a tag and newtips.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 560, type: [4], tag: 'new', newtips: true } satisfies LevelRow;
