import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('horn'), cutTo('away')],
  needs: { 1: [3, 8], 8: [6] },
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
