/*
 * Holds this level's settings, checked against LevelRow while keeping their literal types.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3210, countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
