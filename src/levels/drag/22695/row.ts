/*
 * Holds this level's place and newtips flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3730, newtips: true } satisfies LevelRow;
