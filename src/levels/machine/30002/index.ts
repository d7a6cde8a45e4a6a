import type { BeeOptions } from '../../../common/machine/line/index.ts';

/** Two in love, a plank over water, and a bone on a balloon. */
export default {
  says: { wet: 'wet', bone: 'bone' },
  rounds: [
    {
      seconds: 8,
      ink: 170,
      way: [
        [-206, -266],
        [-110, -164],
        [110, -164],
        [204, -250],
      ],
      swarm: [{ item: 'bee', from: 'hive', count: 6 }],
    },
    {
      seconds: 9,
      way: [
        [-166, -322],
        [-166, -140],
        [166, -140],
        [166, -322],
      ],
      swarm: [
        { item: 'bee', from: 'hive', count: 4 },
        { item: 'bee', from: 'gate', count: 4, after: 0.6 },
      ],
    },
    {
      seconds: 10,
      way: [
        [-104, -322],
        [-104, -136],
        [186, -136],
        [186, -322],
      ],
      swarm: [
        { item: 'beeFriend', from: 'hive', count: 5 },
        { item: 'beeClever', from: 'gate', count: 5, after: 0.6 },
      ],
    },
  ],
} satisfies BeeOptions;
