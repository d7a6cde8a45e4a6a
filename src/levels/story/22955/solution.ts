import { type Solution, wait } from '../../../common/contract.ts';
import { drag, pull } from '../../../common/level/moves.ts';

export default {
  win: [
    pull('12', '16'),
    wait(2),
    ...[1, 4, 7, 8, 11, 12, 13, 16, 19, 20, 21, 22, 23, 24].flatMap((id) => [pull(String(id)), wait(3.4)]),
    drag('leap', '8'),
  ],
} satisfies Solution;
