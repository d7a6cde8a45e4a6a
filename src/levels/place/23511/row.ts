/*
 * Gives the level's row, checked against LevelRow without widening its type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3710, type: [4], pictured: true } satisfies LevelRow;
