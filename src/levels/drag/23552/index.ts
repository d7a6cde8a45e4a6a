import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('chicken'), cutTo('day')],
  runs: {
    1: [effect('cow')],
    2: [effect('ghost')],
    3: [effect('bonk')],
    4: [effect('boing')],
    5: [effect('fire')],
    6: [effect('cat')],
    7: [effect('bubbles')],
    8: [effect('squeal')],
    9: [effect('horse')],
    10: [effect('toggle')],
  },
} satisfies TokenOptions;
