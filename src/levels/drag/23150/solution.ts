/*
 * Exports the winning moves of this level, which leadAll derives from the same places that the
 * level declares.
 */
import type { Solution } from '../../../common/contract.ts';
import { leadAll } from '../../../common/drag/followSolution.ts';
import level from './index.ts';

export default { win: leadAll(level.places) } satisfies Solution;
