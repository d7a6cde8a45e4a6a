import { effect, type FindOptions, hide, moveTo, swap } from '../../../common/find/index.ts';

/** The television is switched on with a swipe; the folding stool goes into the pocket at once. */
export default {
  rules: [
    {
      on: 'smoveNodeTV',
      do: 'up',
      way: 60,
      uses: true,
      bares: 2,
      runs: [effect('click'), hide('smoveNodeTV'), swap('tv1', 'tv2')],
    },
    { on: '13', find: '3', uses: true, runs: [moveTo('13', { x: 48, y: -190, scale: 0.1 }, 0.4), hide('13')] },
  ],
} satisfies FindOptions;
