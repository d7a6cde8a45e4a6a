/*
 * Gives this level its place, its type and the newtips flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2890, type: [5], newtips: true } satisfies LevelRow;
