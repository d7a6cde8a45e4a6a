/*
 * Lists this level with its place, a tag and a flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4330, tag: 'hot', newtips: true } satisfies LevelRow;
