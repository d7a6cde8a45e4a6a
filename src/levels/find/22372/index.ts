import { effect, type FindOptions, hide, moveTo, show, swap } from '../../../common/find/index.ts';

/** The television is switched on with a swipe; the folding stool goes into the pocket at once. */
export default {
  rules: [
    {
      on: 'smoveNodeTV',
      do: 'up',
      way: 60,
      uses: true,
      done: 'tv',
      runs: [effect('click'), hide('smoveNodeTV'), swap('tv1', 'tv2'), show('thing2')],
    },
    { on: '13', find: '3', uses: true, runs: [moveTo('13', { scale: 0 }, 0.3), hide('13')] },
  ],
  needs: { 2: ['tv'] },
} satisfies FindOptions;
