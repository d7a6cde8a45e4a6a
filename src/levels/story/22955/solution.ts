import { type Solution, wait } from '../../../common/contract.ts';
import { drag, pull } from '../../../common/level/moves.ts';

export default {
  win: [
    pull('7', '2'),
    wait(2),
    // Whoever begins a season brings the next floor.
    ...Array.from({ length: 24 }, (_, i) => [pull(String(i + 1)), wait(i && i % 6 === 0 ? 2.2 : 0.5)]).flat(),
    wait(2.4),
    drag('leap', '8'),
  ],
} satisfies Solution;
