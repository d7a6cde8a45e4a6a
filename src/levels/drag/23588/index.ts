import { type BasketOptions, show } from '../../../common/drag/index.ts';

/** She shouts from five floors up what a thing is good for; the eighth basket does not come down empty. */
export default {
  asks: [10, 11, 12, 13, 14, 15, 16, 17],
  strict: true,
  closing: [show('bowl', 0.3)],
} satisfies BasketOptions;
