/*
 * Gives the level its row: place 3930 with newtips set.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3930, newtips: true } satisfies LevelRow;
