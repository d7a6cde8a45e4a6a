import { cutTo, effect, hide, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  /** Light for those who fear the dark, a job for the cat whom one fears; and tofu is made as it is made: soaked, scooped, ground, boiled, wrapped, sent. */
  needs: { 8: [5], 10: [8], 7: [6], 4: [7], 1: [4], 3: [1, 5], 2: [1, 5], 9: [10, 2] },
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
