import { type Solution, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import { drawWay, lineSolution } from '../../../common/machine/line/lineSolution.ts';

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
      drawWay([
        [0, 50],
        [-90, 16],
        [-126, -60],
        [-90, -160],
        [0, -180],
        [90, -160],
        [126, -60],
        [90, 16],
        [10, 50],
      ]),
      wait(6),
    ],
    [
      drawWay(),
      wait(3),
      drawWay(),
      wait(3),
      // The turtle.
      drawWay([
        [0, 60],
        [-90, 20],
        [-90, -100],
        [0, -130],
        [90, -100],
        [90, 20],
        [10, 60],
      ]),
      wait(6),
    ],
    [wait(64)],
  ],
} satisfies Solution;
