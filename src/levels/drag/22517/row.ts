/*
 * Supplies the row of settings for this level, checked by the compiler against the shared row
 * type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3480, tag: 'hot', newtips: true } satisfies LevelRow;
