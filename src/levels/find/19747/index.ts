import { effect, type FindOptions, moveBy } from '../../../common/find/index.ts';

/** The last of them stands behind the sunshade, so that no child can see how he is. */
export default {
  rules: [
    {
      on: 'san',
      do: 'right',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('cloth'), moveBy('san', { x: 130 }, 0.4)],
    },
  ],
} satisfies FindOptions;
