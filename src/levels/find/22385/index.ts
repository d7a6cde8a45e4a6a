import {
  bump,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  remark,
  type Step,
  show,
  wear,
} from '../../../common/find/index.ts';

/** An everyday thing of the bus that is taken for something else as soon as somebody thinks of it. */
const becomes = (thing: string, id: number, sound: Step): FindRule => ({
  on: thing,
  find: String(id),
  uses: true,
  runs: [sound, hide(thing)],
});
/** It has to get to where the wedding lacks it. */
const lent = (thing: string, id: number, onto: string, ...runs: readonly Step[]): FindRule[] => [
  { on: thing, again: true, runs: [bump(thing), remark(thing)] },
  { on: thing, do: 'drop', onto, find: String(id), uses: true, runs: [hide(thing), ...runs] },
];

/** Nothing on the bus was made for a wedding. A seat was kept free with a bag: one only sees for whom when it is drawn aside. */
export default {
  rules: [
    ...lent('ring', 2, 'bride'),
    ...lent('cabbage', 3, 'bride'),
    ...lent('poncho', 4, 'bride', wear('bride', 'whole', 1)),
    ...lent('scarf', 9, 'aisle', effect('cloth')),
    becomes('speaker', 5, effect('horn')),
    // She has her scissors with her, as always.
    ...lent('news', 7, 'grandma', effect('cut')),
    {
      on: 'scissors',
      do: 'drop',
      onto: 'news',
      find: '7',
      uses: ['news'],
      runs: [effect('cut'), hide('news')],
    },
    { on: 'scissors', again: true, unless: ['7'], runs: [bump('scissors'), remark('scissors')] },
    becomes('loaf', 8, effect('fire')),
    // One ring is for getting off; three are a march.
    {
      on: 'button',
      do: 'hold',
      find: '10',
      uses: true,
      runs: [effect('doorbell'), effect('doorbell'), hide('button')],
    },
    { on: 'button', nth: 1, runs: [effect('doorbell'), bump('button'), remark('ding')] },
    { on: 'button', nth: 2, runs: [effect('doorbell'), bump('button')] },
    { on: 'button', nth: 3, find: '10', uses: true, runs: [effect('doorbell'), hide('button')] },
    // A wedding picture needs a bride from head to hand.
    { ...becomes('glass', 13, effect('camera')), needs: ['2', '3', '4'] },
    // What is there for escaping makes the salute.
    { on: '6_touchShowNode', again: true, unless: ['6'], runs: [remark('balloon')] },
    { on: 'hammer', again: true, runs: [bump('hammer'), remark('hammer')] },
    {
      on: 'hammer',
      do: 'drop',
      onto: '6_touchShowNode',
      hit: hit.finger,
      find: '6',
      uses: true,
      runs: [effect('boom'), show('pop')],
    },
    ...lent('cups', 11, 'groom'),
    { on: 'cups', do: 'drop', onto: 'bride', find: '11', uses: true, runs: [hide('cups')] },
    // One cup to the other is half the idea.
    { on: 'cups', do: 'drop', onto: 'stand', hit: hit.within(80), again: true, runs: [remark('cups')] },
    { on: 'groom', again: true, runs: [remark('groom')] },
    { on: 'bride', again: true, runs: [remark('bride')] },
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('cloth'), hide('smoveNode')],
    },
  ],
  does: { 6: [hide('thing6'), show('oneLeft')] },
  closing: [
    effect('tada'),
    hide([
      'groom',
      'bride',
      'strap',
      'thing2',
      'thing3',
      'thing11',
      'thing12',
      'pop',
      'station',
      'extinguisher',
      'hammer',
    ]),
    hide(['grandma', 'grandpa', 'seat', 'place', 'scissors', 'thing8']),
    show('forever'),
  ],
} satisfies FindOptions;
