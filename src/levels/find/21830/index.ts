import {
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  moveTo,
  pause,
  say,
  show,
  wear,
} from '../../../common/find/index.ts';

/** Two dummies make up: what is hers goes to her, what is his to him, and the dryer to the window. */
const give = (thing: string, to: string, find: string, exactly: (typeof hit)['boxes'] = hit.boxes): FindRule => ({
  on: thing,
  do: 'drop',
  onto: to,
  hit: exactly,
  uses: true,
  steady: true,
  find,
  runs: [hide(thing)],
});
const PILES = [1, 2, 3, 4] as const;

export default {
  price: {
    caption: '气还没消 ',
    from: 100,
    prices: { 1: 10, 2: 10, 3: 20, 4: 10, 5: 10, 6: 5, 7: 10, 8: 5, 9: 5, 10: 5, 11: 5, 12: 5 },
  },
  parts: { 9: PILES.map((n) => `swept${n}`) },
  rules: [
    give('wig', 'role2', '1'),
    give('rose', 'role2', '2'),
    { on: 'rug', do: 'left', way: 50, uses: true, runs: [effect('cloth'), hide('rug', 0.2), show('ring')] },
    give('ring', 'role2', '3'),
    give('kitten', 'role2', '4'),
    give('hat', 'role1', '5'),
    {
      on: 'dryer',
      do: 'drop',
      onto: 'fog',
      hit: hit.finger,
      steady: true,
      find: '6',
      runs: [effect('wind'), hide('fog', 0.4), show('kitten')],
    },
    give('dryer', 'role2', '13', hit.finger),
    give('scarf', 'role1', '7'),
    give('scarf', 'role2', '7'),
    { on: '8_touchShowNode', again: true, unless: ['8'], runs: [show('dayNode')] },
    { on: 'btnClick_dayShow', find: '8', runs: [pause(0.8), hide('dayNode')] },
    { on: 'dayNode', again: true, runs: [hide('dayNode')] },
    ...PILES.map(
      (n): FindRule => ({
        on: 'broom',
        do: 'drop',
        onto: `pile${n}`,
        hit: hit.boxes,
        steady: true,
        done: `swept${n}`,
        runs: [effect('sweep'), hide(`pile${n}`, 0.2)],
      }),
    ),
    { on: 'tie', uses: true, find: '10', runs: [moveTo('tie', { angle: 0 }, 0.2)] },
    { on: 'lights', uses: true, find: '11', runs: [effect('toggle'), hide('lights')] },
    { on: 'silk', uses: true, find: '12', runs: [moveTo('silk', { angle: 0 }, 0.2)] },
    give('sale', 'role2', '14'),
    give('sale', 'role1', '14'),
    give('duster', 'role1', '15'),
    give('duster', 'role2', '15'),
  ],
  closing: [
    show('morning', 0.5),
    effect('door'),
    say('hurry'),
    wear('role1', 'whole', 1),
    wear('role2', 'whole', 1),
    hide('morning', 0.5),
    say('arm'),
  ],
} satisfies FindOptions;
