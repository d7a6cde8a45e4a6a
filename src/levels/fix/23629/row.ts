/*
 * Gives this level place 210 and sets newtips, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 210, newtips: true } satisfies LevelRow;
