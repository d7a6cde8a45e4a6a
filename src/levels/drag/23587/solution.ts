import { drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';

/** Each order takes its time: the guest asks, and takes what is handed over. */
const serve = (...foods: number[]): Move[] => [
  wait(4.6),
  ...foods.flatMap((id) => [tap(`food/f${id}`), wait(0.4)]),
  tap('packing_btn'),
  wait(2),
  drag('packing_tape', 'guest_box'),
  wait(5),
];

export default {
  win: [...serve(13, 44), ...serve(9, 6, 7), ...serve(11, 12), ...serve(59, 4), ...serve(59, 3)],
  lose: [[...serve(2), ...serve(2, 5), ...serve(8), ...serve(49), ...serve(5)]],
} satisfies Solution;
