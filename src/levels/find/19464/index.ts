import {
  bump,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  look,
  moveTo,
  shake,
  show,
  swap,
  type XY,
} from '../../../common/find/index.ts';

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
/** Wherever it is let go, it goes to its own place on the fridge's floor. */
const clears = (thing: string, [x, y]: XY, bares: number): FindRule => ({
  on: thing,
  do: 'drop',
  uses: true,
  bares,
  runs: [moveTo(thing, { x, y }, 0.25), effect('knock')],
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
    { on: 'letter', find: '11', runs: [hide('letter')] },
    { on: 'door', again: true, done: 'open', runs: [effect('creak'), hide(['door', 'letter'])] },
    // The door closes again; what hangs on it hangs outside.
    { on: 'leaf', again: true, needs: ['11'], runs: [effect('door'), show('door')] },
    { on: 'leaf', again: true, runs: [effect('door'), show(['door', 'letter'])] },
    clears('101', [-246, -268], 8),
    clears('102', [226, -268], 4),
    ...[1, 2, 10].map(ice),
    { on: 'cabbage', uses: true, runs: [effect('rip'), hide('cabbage')] },
    { on: 'leaves', uses: true, bares: 9, runs: [effect('rip'), hide('leaves')] },
    { on: 'melon', uses: true, runs: [effect('cut'), hide('melon')] },
    { on: 'halves', uses: true, bares: 3, runs: [effect('cut'), hide('halves')] },
    { on: 'lid', uses: true, bares: 12, runs: [effect('pop'), hide('lid')] },
    // Knock, knock: the third time it rings.
    ...[1, 2].map((nth): FindRule => ({ on: '7_touchShowNode', nth, runs: [effect('knock'), bump('thing7')] })),
    { on: '7_touchShowNode', nth: 3, find: '7' },
  ],
  // What the fridge was emptied for: a piano, and a voice for it.
  closing: [
    hide(['inside', 'leaf', 'door', 'letter', 'grandpa', 'boss', 'boards', 'hammer', '101', '102']),
    show(['homeView', 'grandma', 'waits'], 0.3),
    look('waits'),
    effect('click'),
    show('plugsIn', 0.2),
    swap('waits', 'sings'),
    effect('engine'),
    shake('sings'),
  ],
} satisfies FindOptions;
