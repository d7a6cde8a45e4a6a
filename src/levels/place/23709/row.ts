/*
 * Plain data for the level, which satisfies checks against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4200, type: [4], pictured: true } satisfies LevelRow;
