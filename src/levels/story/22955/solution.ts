import { type Solution, wait } from '../../../common/contract.ts';
import { pull } from '../../../common/level/moves.ts';

export default {
  win: [pull('12', '16'), wait(2), ...Array.from({ length: 24 }, (_, i) => [pull(String(i + 1)), wait(0.5)]).flat()],
} satisfies Solution;
