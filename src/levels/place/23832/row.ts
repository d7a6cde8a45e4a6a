/*
 * Hands over one plain settings object, shape-checked at compile time.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3400, type: [4], newtips: true } satisfies LevelRow;
