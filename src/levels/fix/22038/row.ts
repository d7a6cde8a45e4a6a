/*
 * Settings for one level, checked against LevelRow without widening their types.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3880, tag: 'new', newtips: true } satisfies LevelRow;
