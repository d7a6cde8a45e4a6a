import type { ScrollOptions } from '../../../common/machine/line/index.ts';

/** A gap, a cliff, two gaps with a rock, an ox that dreams of a blade of grass, and the edge of the paper. */
export default {
  seconds: 90,
  woken: 'woken',
  scenes: [
    {
      ink: 620,
      falls: 'fall1',
      way: [
        [-190, -112],
        [-60, -60],
        [60, -60],
        [190, -112],
      ],
    },
    {
      ink: 620,
      falls: 'fall2',
      way: [
        [-224, 116],
        [-170, 100],
        [40, -170],
        [180, -222],
      ],
    },
    {
      ink: 680,
      falls: 'fall3',
      way: [
        [-250, -142],
        [-60, -56],
        [50, -56],
        [290, -142],
      ],
    },
    {
      ink: 620,
      falls: 'fall4',
      way: [
        [158, -168],
        [150, -110],
        [172, -50],
      ],
    },
    {
      ink: 440,
      falls: 'fall5',
      way: [
        [-120, -82],
        [0, -130],
        [130, -200],
        [200, -262],
      ],
    },
  ],
} satisfies ScrollOptions;
