import type { DigOptions } from '../../../common/machine/physics/Main_poly_piecewise.ts';

/** One meatball straight down, once the date over the bowl has rolled aside, two over an egg that slopes the wrong way until it is turned over, and three over a sausage as wide as the mountain, which somebody has to eat. */
export default {
  rounds: [
    {
      balls: [[0, 306]],
      bowls: [[0, -318]],
      stones: ['plug'],
      way: [
        [0, 300],
        [0, 70],
        [0, -210],
      ],
    },
    {
      balls: [
        [-22, 308],
        [22, 308],
      ],
      bowls: [
        [-254, -318],
        [-152, -318],
      ],
      stones: ['egg'],
      way: [
        [0, 300],
        [0, 48],
        [-226, -62],
        [-258, -90],
        [-258, -210],
      ],
    },
    {
      balls: [
        [-40, 318],
        [0, 308],
        [40, 318],
      ],
      bowls: [
        [-204, -318],
        [-104, -318],
        [130, -318],
      ],
      stones: ['sausage', 'date'],
      eats: ['ma', 'sausage'],
      way: [
        [0, 300],
        [20, 132],
        [-172, 46],
        [-204, 8],
        [-204, -210],
      ],
    },
  ],
  ground: [
    [-335, -180],
    [-322, -130],
    [-303, -85],
    [-270, -40],
    [-254, 15],
    [-222, 70],
    [-205, 120],
    [-176, 170],
    [-163, 216],
    [-128, 262],
    [-119, 292],
    [-92, 322],
    [-76, 330],
    [0, 282],
    [76, 330],
    [92, 322],
    [119, 292],
    [128, 262],
    [163, 216],
    [176, 170],
    [205, 120],
    [222, 70],
    [254, 15],
    [270, -40],
    [303, -85],
    [322, -130],
    [335, -180],
  ],
} satisfies DigOptions;
