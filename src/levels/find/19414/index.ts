import { effect, type FindOptions, hide, hit, show } from '../../../common/find/index.ts';

/** Ten old things pay three hundred years of rent; a sheet and a cobweb only annoy the landlady. */
export default {
  critic: 'landlady',
  takes: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
  price: {
    caption: '还欠 ',
    from: 10000,
    prices: { 1: 600, 2: 700, 3: 800, 4: 1200, 5: 900, 6: 300, 7: 1000, 8: 1500, 9: 500, 10: 2500 },
    spare: 1,
  },
  rules: [
    {
      on: '15',
      do: 'drop',
      onto: 'dust',
      hit: hit.within(110),
      bares: 8,
      uses: true,
      runs: [effect('spray'), hide(['dust', '15'])],
    },
    {
      on: '16',
      do: 'drop',
      onto: 'trunk',
      hit: hit.within(110),
      bares: 10,
      uses: true,
      runs: [effect('creak'), hide(['trunk', '16']), show('trunkOpen')],
    },
  ],
} satisfies FindOptions;
