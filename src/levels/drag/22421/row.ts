/*
 * Gives this level its place, 4170, and turns newtips on, both checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4170, newtips: true } satisfies LevelRow;
