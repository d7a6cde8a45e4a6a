/*
 * Wins by tapping once for each entry of ASLEEP, and loses by tapping 'btn copy' three times.
 */
import { type Solution, tap, wait } from '../../../common/contract.ts';
import { ASLEEP } from './index.ts';

const right = ASLEEP.flatMap((isAsleep) => [tap(isAsleep ? 'btn' : 'btn copy'), wait(5)]);

export default {
  win: right,
  lose: [[tap('btn copy'), wait(1), tap('btn copy'), wait(1), tap('btn copy')]],
} satisfies Solution;
