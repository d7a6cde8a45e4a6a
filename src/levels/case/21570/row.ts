/*
 * Default-exports the row of this case, a place and a flag, checked against `LevelRow`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1140, newtips: true } satisfies LevelRow;
