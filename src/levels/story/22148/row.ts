/*
 * Sets the level's place, type, tag and tip flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 2050, type: [2], tag: 'new', newtips: true } satisfies LevelRow;
