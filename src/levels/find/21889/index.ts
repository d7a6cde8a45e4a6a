import { cutTo, effect, type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

/** The bag opens from above; behind the heap of rubbish stands the only thing that he owns. */
export default {
  rules: [
    {
      on: '102',
      do: 'slide',
      along: 'down',
      way: 50,
      bares: 5,
      runs: [hide('img_bag_close'), show('img_wa')],
    },
    {
      on: '101',
      do: 'slide',
      along: 'right',
      way: 50,
      done: 'heap',
      runs: [show('thing7'), moveBy('img_laji', { x: 100 }, 0.5)],
    },
  ],
  needs: { 7: ['heap'] },
  closing: [effect('click'), cutTo('night')],
} satisfies FindOptions;
