/*
 * Gives the level's row for the shared list, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3840, newtips: true } satisfies LevelRow;
