import type { BeeOptions, HouseRound } from '../../../common/machine/line/index.ts';

/** Three advertisements: walls all round; something to lie on that is not wet; a trumpet that makes no noise, and grows in a pot. */
export default {
  rounds: [
    {
      seconds: 3,
      tenant: 'queen1',
      way: [
        [76, 170],
        [-20, 150],
        [-46, 70],
        [0, -10],
        [110, -20],
        [170, 50],
        [150, 140],
        [80, 176],
      ],
      swarm: [
        { item: 'queen', from: 'queen1', count: 1 },
        { item: 'bee', from: 'east', count: 4, after: 0.4 },
      ],
    },
    {
      seconds: 3,
      ink: 520,
      tenant: 'queen2',
      wants: ['sofa2'],
      shuns: ['tub2'],
      way: [
        [20, 190],
        [-116, 176],
        [-130, 70],
        [-116, 0],
        [60, -10],
        [200, 0],
        [220, 100],
        [180, 180],
        [26, 192],
      ],
      swarm: [
        { item: 'queen', from: 'queen2', count: 1 },
        { item: 'bee', from: 'west', count: 6, after: 0.4 },
      ],
    },
    {
      seconds: 3,
      ink: 560,
      tenant: 'queen3',
      wants: ['garden3'],
      shuns: ['trumpet3'],
      way: [
        [0, 120],
        [-70, 120],
        [-90, 210],
        [-232, 206],
        [-256, 70],
        [-180, -20],
        [40, -30],
        [180, -10],
        [210, 80],
        [190, 190],
        [80, 200],
        [70, 120],
        [6, 118],
      ],
      swarm: [
        { item: 'queen', from: 'queen3', count: 1 },
        { item: 'bee', from: 'east', count: 4, after: 0.4 },
        { item: 'bee', from: 'west', count: 4, after: 0.4 },
      ],
    },
  ],
} satisfies BeeOptions<HouseRound>;
