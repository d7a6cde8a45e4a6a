/*
 * Plays one win and one loss that part only at the second door: going in leads to the party,
 * staying out to the scene where both choices lose.
 */
import { type Solution, tap, wait } from '../../../common/contract.ts';

const first = [wait(7), ...['p1', 'p2', 'p3'].flatMap((one) => [tap(one), wait(3)]), wait(1), tap('btnBack'), wait(6)];
const second = [...first, ...['q1', 'q2', 'q3', 'q4', 'q5'].flatMap((one) => [tap(one), wait(3)]), wait(1)];
const third = [
  wait(12),
  ...['s1', 's2', 's3', 's4', 's5'].flatMap((one) => [tap(one), wait(3)]),
  wait(4),
  tap('btnBack'),
];

export default {
  win: [...second, tap('btnIn'), ...third, wait(5)],
  lose: [[...second, tap('btnBack'), ...third]],
} satisfies Solution;
