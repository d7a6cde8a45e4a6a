/*
 * Gives this level place 240 and sets newtips, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 240, newtips: true } satisfies LevelRow;
