/*
 * Holds this level's row as plain data, checked against LevelRow by satisfies.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3640, type: [4], newtips: true } satisfies LevelRow;
