/*
 * Derives the winning moves from level.asks, so both share one order.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';
import level from './index.ts';

export default { win: spend(...level.asks) } satisfies Solution;
