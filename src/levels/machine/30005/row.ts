/*
 * Holds the level's row: its place and the newtips switch.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 180, newtips: true } satisfies LevelRow;
