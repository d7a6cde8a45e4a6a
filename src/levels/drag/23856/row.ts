/*
 * Gives the level's row: place 1200, type 4, tagged new.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1200, type: [4], tag: 'new', newtips: true } satisfies LevelRow;
