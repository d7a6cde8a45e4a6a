/*
 * One level's settings, checked against LevelRow by `satisfies` without widening their type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3490, type: [3], newtips: true } satisfies LevelRow;
