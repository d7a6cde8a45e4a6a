import { bump, cutTo, effect, type FindOptions, hide, moveBy, remark, shake } from '../../../common/find/index.ts';

/** Things in the bus that are of no use at work. */
const THINGS = ['2', '3', '4', '5', '6', '7', '8', '9', '11', '12', '13'];
/** A gull does not leave a bus that smells of corn, nor does it let go of the kite. */
const LURES = { 8: ['2'], 3: ['8'] };
/** Everybody can say what he is good for, but for one. */
const USEFUL = ['driver', 'zhongLi', 'clerk'];

/** A briefcase that has to be opened before one believes it, a badge with a back, and somebody who is of no use, either. */
export default {
  needs: LURES,
  takes: [2],
  // It moves over to the driver's cap, with a view of the sea.
  does: { 8: [effect('bird'), moveBy('thing8', { x: 246, y: -4 }, 0.6)] },
  rules: [
    { on: 'ball', again: true, runs: [bump('ball'), remark('ball')] },
    { on: 'printer', uses: true, bares: 11, runs: [effect('click'), shake('printer'), hide('printer')] },
    { on: 'laptopBag', uses: true, bares: 5, runs: [effect('cloth'), hide('laptopBag')] },
    { on: 'baobao', uses: true, bares: 2, runs: [effect('click'), hide('baobao')] },
    { on: 'badge', do: 'left', way: 40, uses: true, bares: 13, runs: [effect('page'), hide('badge')] },
    { on: 'boss', needs: THINGS, find: '10' },
    ...['boss', ...USEFUL].map((on) => ({ on, again: true, unless: ['10'], runs: [remark(on)] })),
  ],
  closing: [cutTo('seaside')],
} satisfies FindOptions;
