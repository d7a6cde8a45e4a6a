import {
  effect,
  hide,
  moveBy,
  moveTo,
  type Step,
  show,
  type TokenOptions,
  together,
  wear,
} from '../../../common/drag/index.ts';

/** The snow goes back a little with everything that is warm. */
const thaws = (noise: string, ...more: Step[]): Step[] => [
  effect(noise),
  ...more,
  moveBy('meadow', { scale: 0.065 }, 0.4),
];

export default {
  closing: [
    effect('bustle'),
    hide(['next', 'snowman', 'lollies']),
    wear('nai', 'whole', 2),
    wear('ye', 'whole', 2),
    together(moveTo('meadow', { scale: 0.84 }, 0.3), show(['queue', 'undresses'], 0.3)),
  ],
  runs: {
    1: thaws('till'),
    2: thaws('eat'),
    3: thaws('cloth', hide('mast'), wear('ye', 'whole', 1)),
    4: thaws('cloth', wear('nai', 'whole', 1)),
    5: thaws('boom'),
    6: thaws('crack'),
    7: thaws('cloth'),
    8: thaws('steps'),
    9: thaws('twinkle'),
  },
} satisfies TokenOptions;
