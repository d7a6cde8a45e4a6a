/*
 * Exports one plain record, checked against LevelRow without widening its type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2540, type: [5], newtips: true } satisfies LevelRow;
