/*
 * Holds the level's settings as one constant checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1110, type: [5], tag: 'horror', newtips: true } satisfies LevelRow;
