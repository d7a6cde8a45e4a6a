import type { BeeOptions, HouseRound } from '../../../common/machine/line/index.ts';

/** Three advertisements: walls all round, for one; something to lie on that is not wet, though one of two sofas is; both again with a trumpet that makes no noise, and grows in a pot. */
export default {
  rounds: [
    {
      seconds: 3,
      // Enough for all of them; but she wants a single room.
      ink: 420,
      tenant: 'queen1',
      shuns: ['scout', 'mover', 'theirs'],
      way: [
        [76, 232],
        [-20, 212],
        [-46, 132],
        [0, 52],
        [110, 42],
        [170, 112],
        [150, 202],
        [80, 238],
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
      shuns: ['tub2', 'wet2'],
      way: [
        [20, 252],
        [-128, 232],
        [-148, 132],
        [-134, 62],
        [60, 52],
        [200, 62],
        [220, 162],
        [180, 242],
        [26, 254],
      ],
      swarm: [
        { item: 'queen', from: 'queen2', count: 1 },
        { item: 'bee', from: 'west', count: 6, after: 0.4 },
      ],
    },
    {
      seconds: 3,
      ink: 720,
      tenant: 'queen3',
      wants: ['garden3', 'sofa3'],
      shuns: ['trumpet3', 'tub3'],
      way: [
        [-20, 204],
        [-150, 204],
        [-170, 272],
        [-290, 268],
        [-306, 132],
        [-250, 52],
        [0, 30],
        [250, 52],
        [334, 102],
        [334, 222],
        [200, 224],
        [100, 204],
        [-14, 202],
      ],
      swarm: [
        { item: 'queen', from: 'queen3', count: 1 },
        { item: 'bee', from: 'east', count: 4, after: 0.4 },
        { item: 'bee', from: 'west', count: 4, after: 0.4 },
      ],
    },
  ],
} satisfies BeeOptions<HouseRound>;
