/*
 * Gives this level place 3190 and switches newtips on, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3190, newtips: true } satisfies LevelRow;
