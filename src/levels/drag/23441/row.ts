/*
 * Supplies this level's row, which satisfies checks against LevelRow without widening its type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2270, tag: 'horror', newtips: true } satisfies LevelRow;
