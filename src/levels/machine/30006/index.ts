import type { FruitOptions } from '../../../common/machine/line/index.ts';

/** A first basket, one durian in the bay, and a turtle who wants to be left alone. */
export default {
  seconds: 60,
  rounds: [
    {
      fruitTypeAndAmount: '{"type":[0,4],"amount":[2,1]}',
      ink: 900,
      way: [
        [0, -130],
        [-120, -80],
        [-140, 60],
        [-40, 150],
        [90, 140],
        [130, 20],
        [90, -90],
        [10, -130],
      ],
    },
    {
      fruitTypeAndAmount: '{"type":[3,2],"amount":[3,2]}',
      ink: 1500,
      way: [
        [0, 130],
        [-160, 120],
        [-260, 10],
        [-200, -110],
        [-90, -100],
        [-60, 20],
        [60, 20],
        [90, -110],
        [210, -110],
        [260, 10],
        [160, 120],
        [20, 132],
      ],
    },
    {
      fruitTypeAndAmount: '{"type":[0,1,2,3,4],"amount":[1,1,1,1,1]}',
      ink: 1650,
      way: [
        [0, 190],
        [-170, 170],
        [-280, 20],
        [-220, -90],
        [-120, -70],
        [-80, 50],
        [80, 50],
        [120, -70],
        [220, -90],
        [280, 20],
        [170, 170],
        [20, 192],
      ],
    },
  ],
} satisfies FruitOptions;
