import type { BeeOptions } from '../../../common/machine/line/index.ts';

/** One, three and five o'clock: from one side, from both, and from above. */
export default {
  rounds: [
    {
      seconds: 8,
      ink: 180,
      way: [
        [-96, -282],
        [-86, -64],
        [60, -50],
        [150, -42],
      ],
      swarm: [{ item: 'moth', from: 'west', count: 6 }],
    },
    {
      seconds: 9,
      way: [
        [-118, -282],
        [-118, -70],
        [118, -70],
        [118, -282],
      ],
      swarm: [
        { item: 'moth', from: 'west', count: 4 },
        { item: 'mothClever', from: 'east', count: 4 },
        { item: 'beetle', from: 'east', count: 1, after: 1 },
      ],
    },
    {
      seconds: 10,
      way: [
        [-118, -282],
        [-118, -70],
        [118, -70],
        [118, -282],
      ],
      swarm: [
        { item: 'spider', from: 'above', count: 1 },
        { item: 'moth', from: 'west', count: 5 },
        { item: 'mothFriend', from: 'east', count: 5, after: 1 },
      ],
    },
  ],
} satisfies BeeOptions;
