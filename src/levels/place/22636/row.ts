/*
 * Registers the place as a plain row, type-checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3170, type: [5], tag: 'new', newtips: true } satisfies LevelRow;
