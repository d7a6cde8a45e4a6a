/*
 * Holds this level's place, tag and newtips flag, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3360, tag: 'horror', newtips: true } satisfies LevelRow;
