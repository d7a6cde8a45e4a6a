/*
 * Gives the level's place, type, tag and tip flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 1340, type: [3], tag: 'new', newtips: true } satisfies LevelRow;
