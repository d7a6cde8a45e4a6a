import { effect, moveBy, moveTo, pause, say, show, type TokenOptions, together } from '../../../common/drag/index.ts';

export default {
  closing: [
    effect('sea'),
    show(['swell', 'surf']),
    together(moveTo('swell', { y: -24 }, 1.2), moveTo('surf', { y: -296 }, 1.2)),
    together(moveBy('new_1', { angle: 4 }, 0.4), moveBy('new_3', { y: 14 }, 0.4), moveBy('new_4', { y: -14 }, 0.4)),
    together(moveBy('new_1', { angle: -8 }, 0.6), moveBy('new_3', { y: -28 }, 0.6), moveBy('new_4', { y: 28 }, 0.6)),
    together(moveBy('new_1', { angle: 4 }, 0.4), moveBy('new_3', { y: 14 }, 0.4), moveBy('new_4', { y: -14 }, 0.4)),
  ],
  opening: [pause(0.5), say('a'), say('b'), say('c')],
  runs: {
    1: [effect('splash')],
    2: [effect('cloth')],
    3: [effect('cloth')],
    4: [effect('boing')],
    5: [effect('splash')],
    6: [effect('zip')],
    7: [effect('cloth')],
    8: [effect('rise')],
    9: [effect('wind')],
    10: [effect('page')],
  },
} satisfies TokenOptions;
