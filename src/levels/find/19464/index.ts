import {
  bump,
  call,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  look,
  moveTo,
  remark,
  shake,
  show,
  swap,
  type XY,
} from '../../../common/find/index.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';

/** Frozen assets, taken at their word: the hammer breaks what is in ice, the rest is only cold. */
const ice = (id: number, out?: string): FindRule => ({
  on: 'hammer',
  do: 'drop',
  onto: `ice${id}`,
  hit: hit.finger,
  needs: ['open'],
  ...(out ? {} : { bares: id }),
  runs: [effect('glass'), hide(`ice${id}`), ...(out ? [show(out), bump(out)] : [])],
});
/** Wherever it is let go, it goes to its own place on the fridge's floor. */
const clears = (thing: string, [x, y]: XY, bares?: number): FindRule => ({
  on: thing,
  do: 'drop',
  uses: true,
  ...(bares ? { bares } : {}),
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
    {
      on: 'door',
      again: true,
      done: 'open',
      runs: [
        effect('creak'),
        hide(['door', 'letter']),
        call((level) => level instanceof SceneLevel && level.sayOnce('inside')),
      ],
    },
    // The door closes again; what hangs on it hangs outside.
    { on: 'leaf', again: true, needs: ['11'], runs: [effect('door'), show('door')] },
    { on: 'leaf', again: true, runs: [effect('door'), show(['door', 'letter'])] },
    {
      ...clears('101', [-246, -268]),
      runs: [show('carton'), moveTo('101', { x: -246, y: -268 }, 0.25), effect('knock')],
    },
    clears('102', [226, -268], 4),
    // The upper half is milk, and has to be drunk first.
    { on: 'carton', again: true, runs: [shake('carton'), remark('8?')] },
    {
      on: 'carton',
      do: 'drop',
      onto: 'boss',
      hit: hit.within(110),
      uses: true,
      find: '8',
      runs: [effect('cat'), hide('carton'), bump('boss')],
    },
    // No hand goes in; what lies at the bottom of a jar comes out when it stands on its head.
    { on: 'crock', do: 'turn', way: 100, uses: true, bares: 6, runs: [effect('coin'), hide('crock')] },
    { on: 'crock', again: true, runs: [shake('crock'), remark('6?')] },
    ice(1),
    ice(2, 'bite'),
    ice(10, 'sweet'),
    // What is out of the ice is not yet out of the fish, nor out of the lolly.
    { on: 'bite', again: true, runs: [shake('bite'), remark('2?')] },
    {
      on: 'bite',
      do: 'drop',
      onto: 'boss',
      hit: hit.within(110),
      uses: true,
      find: '2',
      runs: [effect('cat'), hide('bite'), show('fed'), bump('boss')],
    },
    { on: 'sweet', again: true, runs: [shake('sweet'), remark('10?')] },
    {
      on: 'sweet',
      do: 'drop',
      onto: 'mouth',
      hit: hit.within(90),
      uses: true,
      find: '10',
      runs: [effect('eat'), hide('sweet')],
    },
    { on: 'cabbage', uses: true, runs: [effect('rip'), hide('cabbage')] },
    { on: 'leaves', uses: true, bares: 9, runs: [effect('rip'), hide('leaves')] },
    // Everybody knocks on a melon, to hear what is in it.
    { on: 'melon', again: true, runs: [shake('melon'), remark('3?')] },
    {
      on: 'hammer',
      do: 'drop',
      onto: 'melon',
      hit: hit.finger,
      needs: ['open'],
      runs: [effect('knock'), effect('cut'), hide('melon')],
    },
    { on: 'halves', uses: true, bares: 3, runs: [effect('cut'), hide('halves')] },
    // Frozen shut; the only warm thing in here has fur.
    { on: 'lid', again: true, runs: [shake('lid'), remark('12?')] },
    {
      on: 'lid',
      do: 'drop',
      onto: 'boss',
      hit: hit.within(110),
      uses: true,
      bares: 12,
      runs: [
        effect('cat'),
        bump('boss'),
        remark('warm'),
        moveTo('lid', { x: -96, y: -168 }, 0.3),
        effect('pop'),
        hide('lid'),
      ],
    },
    // Knock, knock: the third time it rings.
    ...[1, 2].map((nth): FindRule => ({ on: '7_touchShowNode', nth, runs: [effect('knock'), bump('thing7')] })),
    { on: '7_touchShowNode', nth: 3, find: '7' },
  ],
  // What the fridge was emptied for: a piano, and a voice for it.
  closing: [
    hide(['inside', 'back', 'fed', 'leaf', 'door', 'letter', 'grandpa', 'boss', 'boards', 'hammer', '101', '102']),
    show(['homeView', 'grandma', 'waits'], 0.3),
    look('waits'),
    effect('click'),
    show('plugsIn', 0.2),
    swap('waits', 'sings'),
    effect('engine'),
    shake('sings'),
  ],
} satisfies FindOptions;
