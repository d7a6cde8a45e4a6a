/*
 * Plain row data for a level, with `satisfies` checking its shape.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2940, tag: 'new', newtips: true } satisfies LevelRow;
