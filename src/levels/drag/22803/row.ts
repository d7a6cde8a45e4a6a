/*
 * Gives one level's settings, with LevelRow checking keys and values.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 510, tag: 'hot', newtips: true } satisfies LevelRow;
