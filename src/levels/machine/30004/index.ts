import type { BeeOptions, HouseRound } from '../../../common/machine/line/index.ts';

/** Three advertisements: walls all round, for one; a dry bed with a trumpet that makes no noise, and grows in a pot; and at last peace and quiet, for which she is not the one to be walled in. */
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
        { item: 'bee', from: 'east', count: 5, after: 0.4 },
      ],
    },
    {
      seconds: 3,
      ink: 720,
      tenant: 'queen2',
      wants: ['garden2', 'sofa2'],
      shuns: ['trumpet2', 'tub2'],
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
        { item: 'queen', from: 'queen2', count: 1 },
        { item: 'bee', from: 'east', count: 4, after: 0.4 },
        { item: 'bee', from: 'west', count: 3, after: 0.4 },
      ],
    },
    {
      seconds: 3,
      ink: 640,
      // Whoever wants peace needs no walls: the others do.
      tenant: 'trumpet3',
      wants: ['drum3'],
      shuns: ['queen3'],
      way: [
        [-150, 350],
        [-320, 330],
        [-338, 190],
        [-290, 116],
        [-110, 120],
        [10, 180],
        [16, 300],
        [-142, 352],
      ],
      swarm: [
        { item: 'bee', from: 'east', count: 4, after: 0.2 },
        { item: 'bee', from: 'west', count: 4, after: 0.2 },
      ],
    },
  ],
} satisfies BeeOptions<HouseRound>;
