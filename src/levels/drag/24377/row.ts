/*
 * Sets place 4210, type 4, the tag `hot` and `newtips`.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 4210, type: [4], tag: 'hot', newtips: true } satisfies LevelRow;
