/*
 * Holds the level's place, 2580, and its newtips switch, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2580, newtips: true } satisfies LevelRow;
