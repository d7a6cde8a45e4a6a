/*
 * Puts the level at place 2700, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2700, type: [3], tag: 'new', newtips: true } satisfies LevelRow;
