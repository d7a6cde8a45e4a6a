import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { WaterSortLevel } from '../../../common/machine/WaterSortLevel.ts';

/** What does not mix is refused, and says why. */
const mix = (one: number, other: number): Move[] => [
  tap(`bottles/b${one}`),
  wait(0.3),
  tap(`bottles/b${other}`),
  wait(1.5),
];

/** The next good pour, whatever the bottles hold, once nothing flows any more. */
const pour: Move = depends((level) => {
  const { phase, nextPour, spare } = level.components[0] as WaterSortLevel;
  if (phase.isOpen && spare)
    return spare.by === 'trainee'
      ? [tap('brave', { at: [0, 100] }), wait(1.5), ...mix(0, 0), ...mix(1, 2), wait(1)]
      : [tap(spare.by)];
  if (!phase.isOpen || !nextPour) return [];
  return [tap(`bottles/b${nextPour[0]}`), wait(0.3), tap(`bottles/b${nextPour[1]}`)];
});
const moves = [pour, wait(1)];

export default {
  win: [...mix(0, 1), ...Array.from({ length: 14 }, () => moves).flat(), untilOver(moves, 150)],
} satisfies Solution;
