import type { StretchArmOptions } from '../../../common/machine/index.ts';

/** The switch; the window, on whose sill the cat lies until the hand pinches a mouse; the milk tea; and one more arm, which nobody had reckoned with. */
export default {
  rounds: [
    {
      arm: 'arm',
      goal: 'switch',
      things: ['chair', 'laundry', 'clock', 'bowls'],
      way: [
        [-126, -300],
        [50, -112],
        [60, 60],
        [126, 222],
      ],
      changes: ['switchOn', 'dim'],
    },
    {
      arm: 'arm',
      goal: 'latch',
      things: ['chair', 'laundry', 'clock', 'bowls', 'onSill'],
      bait: {
        node: 'mouse',
        way: [
          [-126, -300],
          [0, -190],
          [130, -160],
        ],
        lures: ['onSill', 'cat'],
        at: [10, -54],
      },
      way: [
        [-126, -300],
        [-196, -110],
        [-196, 60],
        [-60, 250],
      ],
      changes: ['open', 'shut'],
    },
    {
      arm: 'arm',
      goal: 'tea',
      things: ['chair', 'laundry', 'clock', 'bowls', 'cat'],
      way: [
        [-126, -300],
        [0, -186],
        [130, -186],
        [290, -200],
        [312, -350],
      ],
      changes: ['tea', 'empty'],
    },
    {
      arm: 'arm2',
      goal: 'nightLamp',
      things: ['chair', 'laundry', 'clock', 'bowls', 'cat2'],
      way: [
        [236, 110],
        [70, 20],
        [-60, 22],
        [-290, 60],
      ],
      changes: ['lampOff', 'lampOn'],
      isDark: true,
    },
  ],
  noises: ['one', 'two', 'lost'],
} satisfies StretchArmOptions;
