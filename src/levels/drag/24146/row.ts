/*
 * Gives the level's place and type, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1310, type: [4], newtips: true } satisfies LevelRow;
