import { effect, hide, moveTo, say, show, swap, type TokenOptions, together } from '../../../common/drag/index.ts';

export default {
  wants: { 1: 'old', 2: 'old', 3: 'old', 4: 'old', 5: 'old', 6: 'new', 7: 'new', 8: 'new', 9: 'new', 10: 'new' },
  closing: [
    say('turn'),
    swap('girl', 'wader'),
    effect('splash'),
    hide('ye'),
    show('flier'),
    effect('wind'),
    together(moveTo('flier', { x: 110, y: 150 }, 1.1, 'quadOut'), say('fly')),
  ],
  runs: {
    1: [effect('splash')],
    2: [effect('splash')],
    3: [effect('crowd')],
    4: [effect('breeze')],
    5: [effect('eat')],
    6: [effect('horn')],
    7: [effect('engine')],
    8: [effect('magic')],
    9: [effect('jasmine')],
    10: [effect('wind')],
  },
} satisfies TokenOptions;
