import type { BeeOptions, RoofRound } from '../../../common/machine/line/index.ts';

/** A roof for two; a bag for the hive, as nothing can be built on water; and a queue that leads to what they came for. */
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
      bags: 'hive',
      way: [
        [166, 200],
        [176, 96],
        [246, 48],
        [318, 96],
        [328, 200],
      ],
      swarm: [{ item: 'bee', from: 'hive', count: 8 }],
    },
    {
      seconds: 3,
      leads: ['door', 'pump'],
      way: [
        [200, 96],
        [100, 24],
        [-30, 6],
        [-110, -70],
        [-126, -200],
      ],
      swarm: [{ item: 'beeFriend', from: 'hive', count: 8, every: 0.15 }],
    },
  ],
} satisfies BeeOptions<RoofRound>;
