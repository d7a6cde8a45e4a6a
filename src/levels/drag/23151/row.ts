/*
 * Sets the place and the newtips flag of this level's row, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 880, newtips: true } satisfies LevelRow;
