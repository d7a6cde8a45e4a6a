/*
 * Holds this level's row as plain data; it sets no type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2340, newtips: true } satisfies LevelRow;
