import { type Solution, wait } from '../../../common/contract.ts';
import { drag, pull } from '../../../common/level/moves.ts';

export default {
  win: [
    pull('12', '16'),
    wait(2),
    ...Array.from({ length: 24 }, (_, i) => [pull(String(i + 1)), wait(0.5)]).flat(),
    wait(2.4),
    drag('leap', '8'),
  ],
} satisfies Solution;
