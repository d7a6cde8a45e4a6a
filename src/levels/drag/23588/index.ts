import { type BasketOptions, cutTo, effect, hide, show } from '../../../common/drag/index.ts';

/**
 * She shouts from five floors up what a thing is good for, and the wind takes half of it: now and then a neighbour looks
 * out and shows it. The eighth basket does not come down empty.
 */
export default {
  asks: [10, 11, 12, 13, 14, 15, 16, 17],
  strict: true,
  runs: {
    10: [show('dim', 0.2)],
    11: [hide('dim'), show('burnt', 0.2)],
    13: [show('smeared', 0.2)],
    15: [show('torn', 0.2)],
    16: [hide('torn'), show('single', 0.2)],
  },
  closing: [effect('creak'), cutTo('served')],
} satisfies BasketOptions;
