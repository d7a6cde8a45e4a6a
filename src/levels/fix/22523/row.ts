/*
 * Holds this level's row as a plain object checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2280, newtips: true } satisfies LevelRow;
