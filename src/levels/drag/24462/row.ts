/*
 * Holds the level's row data, held to `LevelRow` by `satisfies`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3030, tag: 'new', newtips: true } satisfies LevelRow;
