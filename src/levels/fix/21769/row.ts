/*
 * Holds the level's place, 2230, and its newtips switch, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2230, newtips: true } satisfies LevelRow;
