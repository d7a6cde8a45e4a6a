/*
 * Holds the level's row as one plain object checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3180, tag: 'new', newtips: true } satisfies LevelRow;
