import { cutTo, effect, hide, moveTo, remark, show, type TokenOptions } from '../../../common/drag/index.ts';

/**
 * The cat on the sofa tells everything, and the wall is too high for him: his savings mend both.
 * At last his mother stands in the slippers that he has padded, and he looks everywhere but there.
 * The lantern shines through paper, and a fish bowl hides nothing until hot buns steam beside it.
 */
export default {
  needs: { 1: [14], 2: [14], 3: [11], 5: [4], 6: [7], 8: [7], 9: [7], 10: [7], 11: [7], 13: [11] },
  runs: {
    7: [effect('pop'), moveTo('guo', { x: -120, y: -262 }, 0.4, 'backOut')],
    4: [effect('eat'), show('steam', 0.4)],
    5: [effect('bubbles')],
    10: [effect('pop')],
    11: [effect('click'), hide('beam', 0.3)],
    14: [effect('cat')],
  },
  rules: [
    { on: 'part_4', do: 'drop', onto: 'part_14', again: true, runs: [remark('feed')] },
    { on: 'part_14', again: true, runs: [remark('1?')] },
    { on: 'part_11', again: true, runs: [effect('click'), remark('lamp')] },
  ],
  closing: [effect('cloth'), cutTo('search')],
} satisfies TokenOptions;
