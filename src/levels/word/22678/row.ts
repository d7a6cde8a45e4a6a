/*
 * Level data only, checked against LevelRow without changing the object's own inferred type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 780, type: [3], tag: 'hot', newtips: true } satisfies LevelRow;
