/*
 * Gives this level's row of plain data: its place, its type list and its newtips flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3000, type: [4], newtips: true } satisfies LevelRow;
