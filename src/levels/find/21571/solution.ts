import { type Move, type Solution, tap, wait } from '../../../common/contract.ts';

const room = (...ids: number[]): Move[] => [...ids.flatMap((id) => [tap(`touch_${id}`), wait(2.6)]), wait(4)];

export default {
  win: [
    wait(6),
    ...room(1, 2, 3, 4),
    tap('btn1'),
    wait(6),
    ...room(5, 6, 7, 8),
    tap('btn1'),
    wait(6),
    ...room(9, 10, 11, 12),
    tap('btn0'),
  ],
  lose: [[wait(6), ...room(1, 2, 3, 4), tap('btn0')]],
} satisfies Solution;
