import type { FruitOptions } from '../../../common/machine/line/index.ts';

/** A first basket, in which one red thing is no apple; one that has to begin where no durian lies; and one for which the rope is too short, unless one takes it in two instalments. */
export default {
  seconds: 60,
  rounds: [
    {
      fruitTypeAndAmount: '{"type":[0,4],"amount":[2,1]}',
      ink: 900,
      way: [
        [0, -80],
        [-100, -66],
        [-196, -40],
        [-194, 40],
        [-80, 110],
        [46, 124],
        [88, 76],
        [52, -50],
        [6, -80],
      ],
    },
    {
      fruitTypeAndAmount: '{"type":[3,2],"amount":[3,2]}',
      ink: 1100,
      way: [
        [0, -190],
        [-90, -170],
        [-126, -60],
        [-90, 16],
        [0, 48],
        [90, 16],
        [126, -60],
        [90, -170],
        [10, -190],
      ],
    },
    {
      fruitTypeAndAmount: '{"type":[0,1,2,3,4],"amount":[1,1,1,1,1]}',
      ink: 1020,
      way: [
        [-276, 0],
        [-270, 120],
        [-190, 170],
        [-110, 120],
        [-84, 0],
        [-130, -110],
        [-230, -110],
        [-272, -14],
      ],
      rest: [
        [280, -60],
        [290, 60],
        [250, 140],
        [200, 150],
        [120, 100],
        [110, -20],
        [190, -110],
        [274, -68],
      ],
    },
  ],
} satisfies FruitOptions;
