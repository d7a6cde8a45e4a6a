import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** A year of moonlight has to be paid; a neighbour has pulled a cloth over what he owes. */
export default {
  price: {
    caption: '月光费还差 ',
    from: 1200,
    prices: { 1: 100, 2: 200, 3: 60, 4: 80, 5: 40, 6: 60, 7: 100, 8: 160, 9: 100, 10: 80, 11: 120, 12: 100 },
  },
  rules: [
    { on: 'bu', do: 'right', way: 60, uses: true, bares: 8, runs: [effect('cloth'), hide('bu')] },
    { on: 'xiang', uses: true, bares: 2, runs: [effect('creak'), hide('xiang'), show('xiangkai')] },
  ],
} satisfies FindOptions;
