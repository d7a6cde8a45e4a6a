import { type Solution, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import { drawWay, lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** The first time it costs the rope, the second time the level. */
const twice = (...through: [number, number][]) => [1, 2].flatMap(() => [drawWay(through), wait(6)]);

/** Fruit against a durian, a turtle in the loop, or too much time. */
export default {
  win: [
    ...lineSolution(3, 1, {
      // The debtor himself.
      1: [
        [60, 120],
        [50, 250],
        [150, 300],
        [230, 240],
        [220, 140],
        [70, 118],
      ],
      // All five at once.
      3: [
        [0, 190],
        [-280, 160],
        [-290, -60],
        [-200, -120],
        [0, 60],
        [200, -120],
        [290, -60],
        [260, 160],
        [10, 192],
      ],
    }).slice(0, -1),
    // The second instalment.
    drawWay(),
    untilOver([wait(1)], 60),
  ],
  lose: [
    [
      drawWay(),
      wait(3),
      // The durian lies between the tub and the fruit.
      ...twice([0, 166], [-96, 120], [-126, -40], [-96, -160], [0, -185], [96, -160], [126, -40], [96, 120], [12, 166]),
    ],
    [
      drawWay(),
      wait(3),
      drawWay(),
      wait(3),
      // The turtle.
      ...twice([0, 60], [-90, 20], [-90, -100], [0, -130], [90, -100], [90, 20], [10, 60]),
    ],
    [wait(64)],
  ],
} satisfies Solution;
