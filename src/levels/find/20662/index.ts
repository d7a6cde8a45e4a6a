import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  moveBy,
  pause,
  remark,
  show,
} from '../../../common/find/index.ts';

/** Things in the bus that are of no use at work. */
const THINGS = ['2', '3', '4', '5', '6', '7', '8', '9', '11', '12', '13'];
/** A gull that has not had the corn does not let go of the kite. */
const LURES = { 3: ['8'] };
/** Everybody can say what he is good for, but for one. */
const USEFUL = ['driver', 'zhongLi', 'clerk'];

/** One touch opens it, and what comes to light is found. */
const opens = (on: string, id: number, noise: string, ...more: 'pull'[]): FindRule[] =>
  (['tap', ...more] as const).map((how) => ({
    on,
    do: how,
    find: String(id),
    unless: [String(id)],
    late: true,
    runs: [effect(noise), hide(on), show(`thing${id}`), bump(`thing${id}`), pause(0.35)],
  }));

/** A briefcase that has to be opened before one believes it, a badge with a back, and somebody who is of no use, either. */
export default {
  needs: LURES,
  // It moves over to the driver's cap, with a view of the sea.
  does: { 8: [effect('bird'), moveBy('thing8', { x: 246, y: -4 }, 0.6)] },
  rules: [
    ...['ball', 'alarm', 'basket'].flatMap((on) =>
      (['tap', 'drop'] as const).map((how) => ({ on, do: how, again: true, runs: [bump(on), remark(on)] })),
    ),
    { on: 'aunt', again: true, runs: [remark('aunt')] },
    ...opens('printer', 11, 'click'),
    ...opens('laptopBag', 5, 'cloth'),
    ...opens('baobao', 2, 'click', 'pull'),
    ...opens('badge', 13, 'page', 'pull'),
    {
      on: 'thing2',
      do: 'drop',
      onto: '8_touchShowNode',
      hit: hit.finger,
      find: '8',
      uses: true,
      runs: [effect('eat'), hide('thing2')],
    },
    ...['thing2', '8_touchShowNode'].map((on) => ({ on, again: true, unless: ['8'], runs: [remark('8?')] })),
    { on: 'boss', needs: THINGS, find: '10' },
    ...['boss', ...USEFUL].map((on) => ({ on, again: true, unless: ['10'], runs: [remark(on)] })),
  ],
  closing: [cutTo('seaside')],
} satisfies FindOptions;
