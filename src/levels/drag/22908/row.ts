/*
 * Gives the level its row data, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1990, newtips: true } satisfies LevelRow;
