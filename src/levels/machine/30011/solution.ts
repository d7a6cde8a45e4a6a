import { depends, type Move, type Solution, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { ColorBallConnectionCable } from '../../../common/machine/ColorBallConnectionCable.ts';
import type { XY } from '../../../engine/scene/prefab.ts';

const draw: Move = depends((level) => {
  const { phase, nextWay } = level.components[0] as ColorBallConnectionCable;
  return phase.isOpen && nextWay ? [{ do: 'path', on: 'touchNode', through: nextWay, seconds: 0.7 }] : [];
});

/** The near way, along which nothing is posted any more. */
const post: Move = {
  do: 'path',
  on: 'touchNode',
  through: [
    [285, -10],
    [285, 175],
    [140, 175],
  ],
  seconds: 0.5,
};
const go = (...through: XY[]): Move => ({ do: 'path', on: 'touchNode', through, seconds: 0.6 });

export default {
  win: [
    draw,
    draw,
    wait(7),
    post,
    wait(1),
    draw,
    draw,
    draw,
    wait(7),
    draw,
    draw,
    draw,
    untilOver([draw, wait(1)], 60),
  ],
  // Both go round the fountain as near as they can, and meet behind it.
  lose: [[go([-285, -195], [285, -195]), wait(0.6), go([-95, 175], [95, 175], [95, -195], [-95, -195]), wait(8)]],
} satisfies Solution;
