import { cutTo, effect, hide, type Step, show, type TokenOptions, wear } from '../../../common/drag/index.ts';

/** Whoever moves in is heard, and warms him a little. */
const warms = (sound: Parameters<typeof effect>[0], ...more: Step[]): Step[] => [
  effect(sound),
  wear('ye', 'head'),
  ...more,
];

/** Whoever is paid comes by himself; so it has to be thought out who warms what. */
export default {
  wants: {
    1: 'bear',
    2: 'squirrel',
    3: 'hen',
    4: 'bird',
    5: 'fox',
    6: 'sheep',
    7: 'rabbit',
    8: 'yak',
    9: 'beaver',
    10: 'dog',
    11: 'owl',
    12: 'otter',
  },
  /** Hen and rabbits keep away while the fox is about; a draught blows the bird off, and dogs run out at an open door. */
  needs: { 3: [5], 4: [2], 7: [5], 10: [8] },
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
