import type { FruitOptions } from '../../../common/machine/line/index.ts';

/** A first basket; one that has to begin where no durian lies; a bay for a turtle who wants to be left alone. */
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
