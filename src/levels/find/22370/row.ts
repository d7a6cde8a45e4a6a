/*
 * One row of level settings; `satisfies` checks it without widening its type.
 */
import type { LevelRow } from '../../../common/contract.ts';

export default { place: 3540, tag: 'hot', countDown: 180, countBtn: true, newtips: true } satisfies LevelRow;
