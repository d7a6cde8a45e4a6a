/*
 * Gives this level's place and newtips flag as plain data.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1840, newtips: true } satisfies LevelRow;
