import { effect, type FindOptions, type FindRule, hide, hit, look, say, show } from '../../../common/find/index.ts';

/** Frozen assets, taken at their word: the hammer breaks what is in ice, the rest is only cold. */
const ice = (id: number): FindRule => ({
  on: 'hammer',
  do: 'drop',
  onto: `ice${id}`,
  hit: hit.finger,
  needs: ['open'],
  bares: id,
  runs: [effect('glass'), hide(`ice${id}`)],
});

export default {
  critic: 'grandpa',
  takes: true,
  price: {
    caption: '还差 ',
    from: 60000,
    prices: {
      1: 2000,
      2: 5000,
      3: 6000,
      4: 8000,
      5: 9000,
      6: 6000,
      7: 4000,
      8: 5000,
      9: 5000,
      10: 1000,
      11: 7000,
      12: 2000,
    },
  },
  rules: [
    { on: 'door', uses: true, done: 'open', runs: [effect('creak'), hide('door')] },
    ...[1, 2, 10].map(ice),
    { on: 'cabbage', uses: true, bares: 9, runs: [effect('rip'), hide('cabbage')] },
    { on: 'melon', uses: true, bares: 3, runs: [effect('cut'), hide('melon')] },
  ],
  // The fridge is empty: what we see out of it now is what it was emptied for.
  closing: [
    hide(['grandpa', 'boss', 'boards', 'hammer']),
    show(['homeView', 'grandma'], 0.3),
    look('plugsIn'),
    say('play'),
    effect('click'),
    show('plugsIn', 0.2),
    effect('engine'),
  ],
} satisfies FindOptions;
