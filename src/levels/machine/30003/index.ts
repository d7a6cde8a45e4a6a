import type { BeeOptions } from '../../../common/machine/line/index.ts';

/** A moon for those on the left, one that is seen from both sides, and one that also stops who comes from above. */
export default {
  rounds: [
    {
      seconds: 3,
      way: [
        [-120, 250],
        [-176, 230],
        [-196, 170],
        [-170, 112],
        [-108, 96],
        [-60, 120],
      ],
      swarm: [{ item: 'moth', from: 'west', count: 6 }],
    },
    {
      seconds: 3,
      way: [
        [-200, 120],
        [-110, 66],
        [0, 50],
        [110, 66],
        [200, 120],
      ],
      swarm: [
        { item: 'moth', from: 'west2', count: 4 },
        { item: 'moth', from: 'east2', count: 4 },
        { item: 'beetle', from: 'east2', count: 1, after: 1 },
      ],
    },
    {
      seconds: 3,
      way: [
        [-120, 130],
        [-20, 110],
        [90, 140],
        [170, 210],
        [186, 300],
        [130, 350],
      ],
      swarm: [
        { item: 'spider', from: 'above', count: 1 },
        { item: 'moth', from: 'high', count: 15, every: 0.08 },
      ],
    },
  ],
} satisfies BeeOptions;
