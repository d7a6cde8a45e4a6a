import { comesOff, cutTo, effect, type FindOptions, hide } from '../../../common/find/index.ts';

/** A year of moonlight has to be paid; somebody has pulled a cloth over what he owes. */
export default {
  price: {
    caption: '月光费还差 ',
    from: 1200,
    prices: { 1: 100, 2: 200, 3: 60, 4: 80, 5: 40, 6: 60, 7: 100, 8: 160, 9: 100, 10: 80, 11: 120, 12: 100 },
  },
  critic: 'rabbit',
  rules: [comesOff('bu', { bares: 8 }), { on: 'xiang', uses: true, bares: 2, runs: [effect('creak'), hide('xiang')] }],
  // The moon goes off, and now the rabbit owes for the lantern.
  closing: [effect('click'), cutTo('blackout')],
} satisfies FindOptions;
