/*
 * Gives the level its row of plain data, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2130, type: [4], newtips: true } satisfies LevelRow;
