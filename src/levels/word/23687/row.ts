/*
 * Gives the level its place and type, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4360, type: [3], newtips: true } satisfies LevelRow;
