/*
 * Holds the rules of the dragon's cave: what can be read, smashed or carried to her, and how far
 * each find lowers her temper. Tapping a screen opens its large view and notes that it was read,
 * which the hammer rule then asks for. Some finds are given to her directly through `takes`,
 * others come about through a rule. The closing clears the supper things away and brings in the
 * guest.
 */
import {
  bump,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  look,
  pause,
  remark,
  show,
  swap,
  tapped,
  wear,
} from '../../../common/find/index.ts';

/** A dragon hears that she does not exist, and cannot bear her name tonight. The hammer works only on what has been read. */
const DRAGON = { do: 'drop', onto: 'dragon', hit: hit.boxes, uses: true } as const;
/**
 * For example, `smash('tv', '5')` needs `read5`, which only `read('tv', 'tvNode', '5')` sets. Both
 * calls must carry the same number, or the hammer would have no effect.
 */
const smash = (thing: string, find: string): FindRule => ({
  on: 'hammer',
  do: 'drop',
  onto: thing,
  hit: hit.finger,
  needs: [`read${find}`],
  runs: [effect('boom'), hide(thing)],
  find,
});
/**
 * The first rule opens the view and marks it as read; the second closes it when the view itself is
 * tapped. Both stay available, so it can be read again.
 */
const read = (thing: string, view: string, find: string): FindRule[] => [
  { on: thing, again: true, done: `read${find}`, runs: [show(view)] },
  { on: view, again: true, runs: [hide(view)] },
];

/**
 * The twelve prices add up to exactly 10000, so a change to one has to be balanced by another.
 * Finds 2, 4, 5 and 10 are absent from `takes`, since each is earned by a rule of its own: the
 * last page, the two smashed screens and the cake.
 */
export default {
  critic: 'dragon',
  // Even the chilli sauce is cool: so is she, from then on.
  // Nobody is on fire, until she blows out a candle.
  needs: { 1: ['10'] },
  does: { 1: [effect('wind'), hide('thing10')], 3: [show('pail')], 12: [pause(1.5), wear('dragon', 'whole', 3)] },
  takes: [1, 3, 6, 7, 8, 9, 11, 12],
  price: {
    caption: '火气 ',
    from: 10000,
    // Two wrong gifts are forgiven.
    spare: 2,
    prices: { 1: 500, 2: 800, 3: 1000, 4: 1200, 5: 1500, 6: 700, 7: 900, 8: 800, 9: 700, 10: 600, 11: 500, 12: 800 },
  },
  rules: [
    { on: 'cover', uses: true, runs: [effect('cloth'), hide('cover')] },
    ...read('tv', 'tvNode', '5'),
    ...read('pc', 'pcNode', '4'),
    smash('tv', '5'),
    smash('pc', '4'),
    { on: '2_touchShowNode', again: true, unless: ['2'], runs: [show('dayNode')] },
    { on: 'lastPage', find: '2', runs: [effect('page'), pause(0.6), hide('dayNode')] },
    { on: 'dayNode', again: true, runs: [hide('dayNode')] },
    {
      on: 'bucket',
      ...DRAGON,
      find: '3',
      runs: [hide('bucket'), effect('eat'), bump('dragon'), pause(0.5), effect('eat'), bump('dragon')],
    },
    { on: 'fan', ...DRAGON, find: '6', runs: [hide('fan')] },
    { on: 'cake', ...DRAGON, find: '10', runs: [effect('wind'), pause(0.3), effect('fire'), hide('cake')] },
    ...['bucket', 'fan', 'cake'].map((on): FindRule => ({ on, again: true, runs: [remark('reach')] })),
    { on: 'candle', again: true, runs: [remark('candle')] },
    { on: 'candle', do: 'drop', onto: 'cake', again: true, runs: [remark('candle')] },
    { on: 'cloth', uses: true, bares: [8, 16], runs: [effect('cloth'), hide('cloth')] },
  ],
  opening: [remark('touchy', 'nodeTalk')],
  closing: [
    hide([
      'table',
      'fruit',
      'candle',
      'thing2',
      'thing4',
      'thing5',
      'thing10',
      'thing14',
      'thing15',
      'thing16',
      'hammer',
      'tea',
    ]),
    swap('shadow', '113_touchShowNode'),
    show(['shield', 'onFloor']),
    remark('guest', 'nodeTalk'),
    tapped('113_touchShowNode'),
    show('signs'),
    wear('dragon', 'whole', 4),
    look('everybody'),
  ],
} satisfies FindOptions;
