/*
 * Gives the level's place and its newtips flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3760, newtips: true } satisfies LevelRow;
