import type { BeeOptions, LightRound } from '../../../common/machine/line/index.ts';

/** A moon for those on the left, one that is seen from both sides, and one that leaves the way free for whoever comes down with a lunch box. */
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
      relief: 'above',
      way: [
        [90, 110],
        [180, 120],
        [246, 180],
        [264, 270],
        [216, 346],
      ],
      swarm: [
        { item: 'spider', from: 'above', count: 1 },
        { item: 'moth', from: 'high', count: 9, every: 0.1 },
      ],
    },
  ],
} satisfies BeeOptions<LightRound>;
