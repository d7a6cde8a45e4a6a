/*
 * Describes the level's row in the list; satisfies checks the fields against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3300, type: [3], tag: 'new', newtips: true } satisfies LevelRow;
