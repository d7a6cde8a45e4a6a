import { depends, type Solution, tap, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { encircleCoupleThief } from '../../../common/machine/encircleCoupleThief.ts';

/** The stone that keeps both from the border longest. */
const moves = [
  depends((level) => {
    const { phase, bestCell } = level.components[0] as encircleCoupleThief;
    return phase.isOpen ? [tap(`shapeRoot/cell${bestCell}`)] : [];
  }),
  wait(0.6),
];

export default { win: [...Array.from({ length: 12 }, () => moves).flat(), untilOver(moves)] } satisfies Solution;
