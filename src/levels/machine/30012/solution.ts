import { depends, type Solution, tap, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { encircleCoupleThief } from '../../../common/machine/encircleCoupleThief.ts';

/** The stone that keeps both from the border longest; at the end one more, in vain, and the bench. */
const moves = [
  depends((level) => {
    const { phase, bestCell, round, rounds } = level.components[0] as encircleCoupleThief;
    if (!phase.isOpen) return [];
    const stone = tap(`shapeRoot/cell${bestCell}`);
    return round < rounds - 1 ? [stone] : [stone, wait(1.5), tap('squad'), wait(2)];
  }),
  wait(0.6),
];

export default { win: [...Array.from({ length: 12 }, () => moves).flat(), untilOver(moves)] } satisfies Solution;
