/*
 * Holds the level's row: its place number and the newtips flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3220, newtips: true } satisfies LevelRow;
