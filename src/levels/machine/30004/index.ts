import type { BeeOptions } from '../../../common/machine/line/index.ts';

/** Three hats, each larger than the one before; the queen rams whatever covers them. */
export default {
  rounds: [
    {
      seconds: 9,
      way: [
        [-112, -272],
        [-112, -86],
        [112, -86],
        [112, -272],
      ],
      swarm: [
        { item: 'bee', from: 'east', count: 5 },
        { item: 'queen', from: 'east', count: 1 },
      ],
    },
    {
      seconds: 9,
      ink: 190,
      way: [
        [-206, -200],
        [-110, -62],
        [110, -62],
        [206, -200],
      ],
      swarm: [
        { item: 'bee', from: 'west', count: 7 },
        { item: 'queen', from: 'west', count: 1 },
      ],
    },
    {
      seconds: 9,
      way: [
        [-136, -272],
        [-136, -52],
        [136, -52],
        [136, -272],
      ],
      swarm: [
        { item: 'bee', from: 'east', count: 4 },
        { item: 'bee', from: 'west', count: 4 },
        { item: 'queen', from: 'east', count: 1 },
      ],
    },
  ],
} satisfies BeeOptions;
