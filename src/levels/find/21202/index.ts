import { effect, type FindOptions, moveBy, show } from '../../../common/find/index.ts';

/** The last sheep is not in the queue: it has gone to bed, and not to its own. */
export default {
  rules: [
    {
      on: 'beizi',
      do: 'right',
      way: 60,
      uses: true,
      done: 'blanket',
      runs: [effect('cloth'), moveBy('beizi', { x: 70, y: 26 }, 0.4), show('thing12')],
    },
  ],
  needs: { 12: ['blanket'] },
} satisfies FindOptions;
