/*
 * Plays the level to its end: the eleven priced things go first, then the snowball, the coat and
 * the deed, and last the refusal to sell.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';

export default {
  win: [
    wait(6),
    ...[1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 13].flatMap((id) => [drag(`pa_${id}`, 'box'), wait(0.8)]),
    drag('xue', 'yeye'),
    wait(4),
    drag('pa_11', 'box'),
    wait(0.8),
    drag('pa_12', 'box'),
    wait(4),
    tap('keep'),
    wait(1),
  ],
} satisfies Solution;
