/*
 * Holds this level's place and markers as plain constants, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4190, tag: 'new', newtips: true } satisfies LevelRow;
