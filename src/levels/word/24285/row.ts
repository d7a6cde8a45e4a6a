/*
 * Gives the list of levels this level's place and type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4070, type: [3], newtips: true } satisfies LevelRow;
