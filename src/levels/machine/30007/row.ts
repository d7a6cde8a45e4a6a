/*
 * Default-exports the level's row, which satisfies checks against LevelRow without widening it.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1170, newtips: true } satisfies LevelRow;
