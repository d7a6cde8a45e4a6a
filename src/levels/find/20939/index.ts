import { effect, type FindOptions, moveBy } from '../../../common/find/index.ts';

/** One couple has gone behind the lantern, and nobody has asked them whether they want to. */
export default {
  rules: [
    {
      on: 'denglong',
      do: 'right',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('cloth'), moveBy('denglong', { x: 120 }, 0.4)],
    },
  ],
} satisfies FindOptions;
