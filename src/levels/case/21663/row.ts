/*
 * Registers the level's place, with satisfies checking the row's shape.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3260, newtips: true } satisfies LevelRow;
