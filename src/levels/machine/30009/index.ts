import type { StretchArmOptions } from '../../../common/machine/index.ts';

/** The switch, the window, the milk tea; and one more arm, which nobody had reckoned with. */
export default {
  rounds: [
    {
      arm: 'arm',
      goal: 'switch',
      things: ['chair'],
      way: [
        [-196, -318],
        [-70, -122],
        [60, -120],
        [190, -36],
      ],
      changes: ['switchOn', 'dim'],
    },
    {
      arm: 'arm',
      goal: 'latch',
      things: ['chair', 'laundry', 'cat'],
      way: [
        [-196, -318],
        [-66, -122],
        [-22, 30],
        [-40, 212],
      ],
      changes: ['open', 'shut'],
    },
    {
      arm: 'arm',
      goal: 'tea',
      things: ['chair', 'clock', 'bowls'],
      way: [
        [-196, -318],
        [-70, -122],
        [70, -122],
        [188, -186],
        [290, -230],
        [312, -340],
      ],
      changes: ['tea', 'empty'],
    },
    {
      arm: 'arm2',
      goal: 'nightLamp',
      things: ['chair', 'cat'],
      way: [
        [228, 60],
        [90, 12],
        [-296, -70],
      ],
      changes: ['lampOff', 'lampOn'],
      isDark: true,
    },
  ],
  noises: ['one', 'two', 'lost'],
} satisfies StretchArmOptions;
