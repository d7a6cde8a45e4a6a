/*
 * Supplies the level's row data, checked against LevelRow without widening its type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1380, newtips: true } satisfies LevelRow;
