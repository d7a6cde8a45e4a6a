import { effect, type FindOptions, moveBy } from '../../../common/find/index.ts';

/** The last sheep is not in the queue: it has gone to bed, and not to its own. */
export default {
  rules: [
    {
      on: 'beizi',
      do: 'right',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('cloth'), moveBy('beizi', { x: 80, y: -84 }, 0.4)],
    },
  ],
} satisfies FindOptions;
