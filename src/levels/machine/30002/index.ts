import type { BeeOptions, RoofRound } from '../../../common/machine/line/index.ts';

/** A roof on a bench, on a raft that is pushed about, and on a cart that rolls after a bone. */
export default {
  says: { wet: 'wet', bone: 'bone' },
  rounds: [
    {
      seconds: 3,
      way: [
        [-136, -300],
        [-136, -128],
        [136, -128],
        [136, -300],
      ],
      swarm: [
        { item: 'beeClever', from: 'hive', count: 6 },
        { item: 'bee', from: 'hive', count: 3, after: 1 },
      ],
    },
    {
      seconds: 3,
      base: 'raft',
      way: [
        [-220, -290],
        [-220, -128],
        [-20, -128],
        [-20, -290],
      ],
      swarm: [
        { item: 'bee', from: 'hive', count: 4 },
        { item: 'bee', from: 'gate', count: 4, after: 0.6 },
      ],
    },
    {
      seconds: 3,
      base: 'cart',
      way: [
        [-22, -284],
        [-22, -106],
        [214, -106],
        [214, -284],
      ],
      swarm: [
        { item: 'beeFriend', from: 'hive', count: 5 },
        { item: 'beeClever', from: 'gate', count: 5, after: 0.6 },
      ],
    },
  ],
} satisfies BeeOptions<RoofRound>;
