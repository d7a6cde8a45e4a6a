import { cutTo, effect, hide, type Step, show, type TokenOptions, wear } from '../../../common/drag/index.ts';

/** Whoever moves in is heard, and warms him a little. */
const warms = (sound: Parameters<typeof effect>[0], ...more: Step[]): Step[] => [
  effect(sound),
  wear('ye', 'head'),
  ...more,
];

export default {
  closing: [effect('bird'), cutTo('spring')],
  runs: {
    1: warms('snore', hide('chair'), hide('cold', 0.4), show('hug')),
    2: warms('squeal'),
    3: warms('chicken'),
    4: warms('bird'),
    5: warms('dog'),
    6: warms('sheep'),
    7: warms('squeal'),
    8: warms('cow'),
    9: warms('eat'),
    10: warms('dog'),
    11: warms('bird'),
    12: warms('sneak'),
  },
} satisfies TokenOptions;
