import { cutTo, effect, type FindOptions, hide, hit, show } from '../../../common/find/index.ts';

/** Some of what the family owns has to be brought about: the hen wants corn, father has to come to the door. */
export default {
  takes: true,
  price: {
    caption: '车票还差 ',
    from: 1000,
    prices: { 1: 60, 2: 80, 3: 40, 4: 60, 5: 60, 6: 100, 7: 120, 8: 60, 9: 120, 10: 100, 11: 80, 12: 120 },
  },
  rules: [
    {
      on: 'yumi',
      do: 'drop',
      onto: 'muji',
      hit: hit.within(110),
      bares: 3,
      uses: true,
      runs: [effect('chicken'), hide('yumi')],
    },
    {
      on: 'baba',
      do: 'drop',
      onto: 'men',
      hit: hit.within(120),
      bares: 12,
      uses: true,
      runs: [effect('steps')],
    },
    { on: 'boxTouchNode', uses: true, runs: [effect('creak'), hide('boxTouchNode'), show('box'), show('daiziNode1')] },
    { on: 'daiziNode1', uses: true, bares: 7, runs: [hide('daiziNode1')] },
    {
      on: 'chuangPoTouchNode',
      uses: true,
      done: 'window',
      runs: [effect('rip'), hide('chuangPoTouchNode'), show('thing11'), show('diqiTouchNode')],
    },
    { on: 'diqiTouchNode', uses: true, bares: 10, runs: [hide('diqiTouchNode')] },
  ],
  needs: { 11: ['window'] },
  closing: [effect('train'), cutTo('sea'), effect('waves')],
} satisfies FindOptions;
