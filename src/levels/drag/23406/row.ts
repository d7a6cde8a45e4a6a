/*
 * Sets this level's place and tips flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2970, newtips: true } satisfies LevelRow;
