/*
 * Gives the level's row its place and tips flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4300, newtips: true } satisfies LevelRow;
