/*
 * Joins the pairs in their own order, after one mismatched drag. The wait of 1 outlasts the 0.7 of
 * a runaway's flight, so the tap meets it at its goal.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';
import { FLEE, ORDER } from './order.ts';

export default {
  win: [
    // Too good an idea.
    drag('part2', 'base5'),
    wait(1.5),
    ...ORDER.flatMap((id) => [
      seek(`part${id}`, [seek(`base${id}`, [drag(`part${id}`, `base${id}`)])]),
      wait(1),
      ...(FLEE[id] ? [tap(`${id}_touchShowNode`), wait(0.5)] : []),
    ]),
  ],
} satisfies Solution;
