/*
 * Default-exports the level's row, checked by satisfies against the LevelRow type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2990, newtips: true } satisfies LevelRow;
