import { aside, cutTo, effect, type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

/** A cloud, a bin and a window: whatever is white and soft hides as soon as the clerk comes down. */
export default {
  rules: [
    {
      on: 'cloud',
      uses: true,
      bares: 1,
      runs: [moveBy('cloud', { x: 300 }, 0.3), aside(hide('shade', 0.5)), hide('cloud')],
    },
    { on: 'trash', uses: true, bares: 4, runs: [hide('trash'), show('trash2')] },
    { on: 'window', uses: true, bares: 2, runs: [hide('window'), show('window2')] },
    { on: 'legs', do: 'up', way: 40, uses: true, bares: 12, runs: [effect('cloth'), hide('legs')] },
  ],
  closing: [cutTo('beach')],
} satisfies FindOptions;
