import { effect, hide, moveTo, show, type TokenOptions } from '../../../common/drag/index.ts';

/** The cat on the sofa tells everything, and the wall is too high for him: his savings mend both. */
export default {
  needs: { 1: [14], 2: [14], 3: [7], 6: [7], 8: [7], 9: [7], 10: [7], 11: [7], 13: [7] },
  runs: {
    7: [effect('pop'), moveTo('guo', { x: -120, y: -262 }, 0.4, 'backOut')],
    4: [effect('eat')],
    5: [effect('bubbles')],
    10: [effect('pop')],
    14: [effect('cat')],
  },
  closing: [hide(['guo', 'new_7'], 0.2), effect('cloth'), show(['searched', 'book'])],
} satisfies TokenOptions;
