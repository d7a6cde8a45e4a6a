import { effect, type FindOptions, show } from '../../../common/find/index.ts';

/** The television on the wall is switched on with a swipe: the presenter sits at home in a padded coat. */
export default {
  rules: [
    { on: 'smoveNode', do: 'up', way: 40, uses: true, done: 'tv', runs: [effect('click'), show(['tv', 'thing13'])] },
  ],
  needs: { 13: ['tv'] },
} satisfies FindOptions;
