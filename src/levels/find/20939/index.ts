import { effect, type FindOptions, type FindRule, hide, moveBy, show } from '../../../common/find/index.ts';

/** A touch cuts the thread. One couple has gone behind the lantern, and nobody has asked them whether they want to. */
const cut = (id: number): FindRule => ({
  on: `${id}_touchShowNode`,
  find: String(id),
  runs: [effect('cut'), hide(`thread${id}`)],
});

export default {
  rules: [
    ...[1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].map(cut),
    {
      on: 'denglong',
      do: 'right',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('cloth'), show('thread12'), moveBy('denglong', { x: 130 }, 0.4)],
    },
  ],
  closing: [hide('denglong', 0.3)],
} satisfies FindOptions;
