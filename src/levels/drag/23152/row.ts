/*
 * Sets the place and the newtips flag of this level's row, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2610, newtips: true } satisfies LevelRow;
