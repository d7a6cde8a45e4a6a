import { effect, hide, moveTo, show, type TokenOptions, together } from '../../../common/drag/index.ts';

export default {
  closing: [
    hide('props', 0.3),
    show('sunny', 0.6),
    effect('horn'),
    together(
      moveTo('house', { x: -16, y: -84, scale: 0.62 }, 2),
      moveTo('body', { x: -16, y: 31, scale: 0.62 }, 2),
      moveTo('sailor', { x: -16, y: -88, scale: 0.25 }, 2),
    ),
  ],
  runs: {
    1: [effect('wind')],
    2: [effect('glass')],
    3: [effect('horn')],
    4: [effect('hammer')],
    5: [effect('knock')],
    6: [effect('cloth')],
    7: [effect('splash')],
    8: [effect('creak')],
    9: [effect('creak')],
    10: [effect('toggle')],
    11: [effect('tick')],
    12: [effect('boing')],
    13: [effect('splash')],
    14: [effect('cloth')],
    15: [effect('bonk')],
  },
} satisfies TokenOptions;
