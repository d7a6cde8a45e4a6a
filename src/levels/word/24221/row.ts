/*
 * Gives this level's settings as one row, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 980, type: [3], newtips: true } satisfies LevelRow;
