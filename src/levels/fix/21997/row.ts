/*
 * Settings for one level, checked against LevelRow without widening their types.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 970, newtips: true } satisfies LevelRow;
