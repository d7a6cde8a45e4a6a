/*
 * Exports this level's settings, with a `countDown` of 180, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2820, type: [3], countDown: 180, countBtn: true } satisfies LevelRow;
