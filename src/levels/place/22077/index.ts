import { effect, hide, moveBy, type PagedOptions, say, show, wear } from '../../../common/place/index.ts';

/** The broom hangs in the curtain: pulled down, it falls on the stage. Her daughter has found the mountain, all but its trousers. */
export default {
  rules: [
    {
      on: 'leftClothNode',
      do: 'down',
      way: 100,
      done: 'curtain',
      runs: [hide('leftClothNode', 0.2), show('broom'), moveBy('broom', { y: -330 }, 0.5), effect('fall')],
    },
    {
      on: 'broom',
      do: 'drop',
      onto: 'hands',
      needs: ['curtain'],
      uses: true,
      done: '64',
      runs: [hide('broom'), wear('page1/person', '64', 1)],
    },
  ],
  closing: [effect('applause'), say('lead'), effect('cloth'), show(['nverSuit', 'nverPeak'], 0.2)],
} satisfies PagedOptions;
