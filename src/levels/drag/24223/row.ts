/*
 * Holds one plain record for this level, checked against LevelRow without widening its type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2060, type: [4], newtips: true } satisfies LevelRow;
