import { cutTo, effect, hide, moveBy, type PagedOptions, say, show } from '../../../common/place/index.ts';

/** For sixty years he means to do it tomorrow; then he does it. */
export default {
  exact: true,
  // Hands are free once she has changed, and nobody knits what they cannot see.
  needs: { 60: ['44'], 57: ['55'] },
  // She has everything, and he still has his flower in the pocket.
  does: {
    '56+58+61': [say('rose')],
    '57+59': [hide('page5/person', 0), show('seated', 0)],
  },
  rules: [
    {
      on: 'flowerNode',
      do: 'up',
      way: 50,
      needs: ['56', '58', '61'],
      done: '13',
      runs: [moveBy('flowerNode', { x: -26, y: 40 }, 0.3)],
    },
    // Everybody wants to put it in at once.
    { on: 'button', do: 'drop', onto: 'bear', again: true, runs: [say('sew')] },
    {
      on: 'bear',
      do: 'drop',
      onto: 'lap',
      needs: ['57', '59'],
      uses: true,
      done: '6',
      runs: [hide('bear', 0.2)],
    },
  ],
  closing: [cutTo('sewn'), effect('magic')],
} satisfies PagedOptions;
