/*
 * Gives this level's settings as one row, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3780, type: [3], tag: 'new', newtips: true } satisfies LevelRow;
