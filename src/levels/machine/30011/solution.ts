import { depends, type Move, type Solution, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { ColorBallConnectionCable } from '../../../common/machine/ColorBallConnectionCable.ts';
import type { XY } from '../../../engine/scene/prefab.ts';

const draw: Move = depends((level) => {
  const { phase, nextWay } = level.components[0] as ColorBallConnectionCable;
  return phase.isOpen && nextWay ? [{ do: 'path', on: 'touchNode', through: nextWay, seconds: 0.7 }] : [];
});

const go = (...through: XY[]): Move => ({ do: 'path', on: 'touchNode', through, seconds: 0.6 });

export default {
  win: [
    draw,
    draw,
    wait(7),
    // Whoever has a vase behind his back is seen; whoever brings soup is welcome.
    go([-285, -380], [95, -380], [190, -380]),
    wait(2),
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
