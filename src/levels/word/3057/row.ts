/*
 * Holds the level's place and its type list, checked against the row contract.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2320, type: [3] } satisfies LevelRow;
