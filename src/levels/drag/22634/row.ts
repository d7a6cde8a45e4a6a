/*
 * Holds this level's place and its one flag as plain constants.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2030, newtips: true } satisfies LevelRow;
