/*
 * A plain row for the level, checked against LevelRow.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 410, tag: 'horror', newtips: true } satisfies LevelRow;
