import { along, cutTo, effect, hide, moveBy, type PagedOptions, say, show } from '../../../common/place/index.ts';

const comes = along({
  page0: [
    [44, 60],
    [50, 51],
  ],
  page1: [[46], [43, 45]],
  page3: [[52, 54], [53]],
  page4: [[61], [56, 58]],
  page5: [[57, 59], [55]],
});

/** For sixty years he means to do it tomorrow; then he does it. What belongs to an age as a matter of course comes along. */
export default {
  exact: true,
  needs: { 60: ['44'] },
  // She has everything, and he still has his flower in the pocket.
  does: {
    ...comes,
    61: [...(comes['61'] ?? []), say('rose')],
    '57+59': [hide('page5/person', 0), show('seated', 0)],
  },
  rules: [
    {
      on: 'flowerNode',
      do: 'up',
      way: 50,
      needs: ['61'],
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
