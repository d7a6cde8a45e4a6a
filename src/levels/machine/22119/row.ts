/*
 * Gives this level's `place`, its `new` tag and its `newtips` flag.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3270, tag: 'new', newtips: true } satisfies LevelRow;
