import type { BeeOptions } from '../../../common/machine/line/index.ts';

/** At the gate, between two vaulting boxes, at the school door: more and more of them have something for her. */
export default {
  rounds: [
    {
      seconds: 8,
      way: [
        [-92, -322],
        [-92, -108],
        [92, -108],
        [92, -322],
      ],
      swarm: [{ item: 'greeting', from: 'west', count: 6, every: 0.5 }],
    },
    {
      seconds: 9,
      way: [
        [-196, -104],
        [196, -104],
      ],
      swarm: [
        { item: 'greeting', from: 'west', count: 5, every: 0.4 },
        { item: 'plane', from: 'east', count: 1 },
      ],
    },
    {
      seconds: 10,
      way: [
        [-86, -322],
        [-76, -112],
        [110, -100],
      ],
      swarm: [
        { item: 'melon', from: 'ground', count: 1 },
        { item: 'greetingClever', from: 'west', count: 8, every: 0.4 },
      ],
    },
  ],
} satisfies BeeOptions;
