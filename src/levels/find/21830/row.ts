/*
 * Holds place 2210 and a newtips flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2210, newtips: true } satisfies LevelRow;
