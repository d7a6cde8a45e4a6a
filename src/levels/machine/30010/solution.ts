import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { WaterSortLevel } from '../../../common/machine/WaterSortLevel.ts';

/** The next good pour, whatever the bottles hold. */
const pour: Move = depends((level) => {
  const [from, to] = (level.components[0] as WaterSortLevel).nextPour ?? [];
  return from === undefined || to === undefined ? [] : [tap(`bottles/b${from}`), wait(0.3), tap(`bottles/b${to}`)];
});

const moves = [pour, wait(1.9)];

export default { win: [...Array.from({ length: 14 }, () => moves).flat(), untilOver(moves, 60)] } satisfies Solution;
