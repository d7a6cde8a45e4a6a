import { cutTo, effect, hide, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** Light first, then those who fear the dark; noise before who sleeps; the cat before who fears her. */
  needs: { 8: [5], 10: [8], 9: [10], 1: [4], 7: [6] },
  closing: [effect('chicken'), cutTo('day')],
  runs: {
    1: [effect('cow')],
    2: [effect('ghost')],
    3: [effect('bonk')],
    4: [effect('boing')],
    5: [effect('fire')],
    6: [effect('cat')],
    7: [effect('bubbles')],
    8: [effect('squeal'), hide('dark', 0.6)],
    9: [effect('horse')],
    10: [effect('toggle')],
  },
} satisfies TokenOptions;
