import type { BeeOptions, RunRound } from '../../../common/machine/line/index.ts';

/** A corridor to the door that begins lower than she is tall; one that lets her jump over a box and juts out behind her, for its post stands in front; one with a back wall, for something rolls after her, and with so little ink that it has to be low. */
export default {
  rounds: [
    {
      seconds: 3,
      run: [
        [-225, -262],
        [250, -262],
      ],
      way: [
        [-330, -172],
        [-326, -88],
        [250, -88],
      ],
      swarm: [{ item: 'greeting', from: 'sky', count: 6, every: 0.2 }],
    },
    {
      seconds: 3,
      run: [
        [-225, -262],
        [-96, -262],
        [0, -164],
        [96, -262],
        [250, -262],
      ],
      way: [
        [-300, -88],
        [-150, -84],
        [-70, -4],
        [70, -4],
        [150, -84],
        [250, -88],
      ],
      swarm: [
        { item: 'greeting', from: 'sky', count: 5, every: 0.15 },
        { item: 'plane', from: 'west', count: 1 },
      ],
    },
    {
      seconds: 3,
      ink: 258,
      chased: true,
      run: [
        [-225, -262],
        [250, -262],
      ],
      way: [
        [-272, -350],
        [-270, -136],
        [-260, -128],
        [226, -100],
      ],
      swarm: [
        { item: 'melon', from: 'ground', count: 1 },
        { item: 'greetingClever', from: 'sky', count: 8, every: 0.15 },
      ],
    },
  ],
} satisfies BeeOptions<RunRound>;
