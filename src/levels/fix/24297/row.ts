/*
 * Exports one level's row: place 60, tagged 'new', with newtips set.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 60, tag: 'new', newtips: true } satisfies LevelRow;
