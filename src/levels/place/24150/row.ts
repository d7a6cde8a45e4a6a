/*
 * Ties this level to place 3840 as type 5, tagged new.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3840, type: [5], tag: 'new', newtips: true } satisfies LevelRow;
