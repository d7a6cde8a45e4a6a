import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  looksInto,
  moveBy,
  moveTo,
  pause,
  remark,
  say,
  show,
  swap,
  together,
  wear,
} from '../../../common/find/index.ts';

import { CORNER, PILES } from './piles.ts';

/** Two dummies make up: neither takes a present from a stranger, so what is hers goes to him, and what is his to her. */
const give = (thing: string, to: string, find: string, exactly: (typeof hit)['boxes'] = hit.boxes): FindRule => ({
  on: thing,
  do: 'drop',
  onto: to,
  hit: exactly,
  uses: true,
  steady: true,
  find,
  runs: [hide(thing), bump(to)],
});
/** Wherever it begins, it does not stop before the floor is clean. */
const sweep = [
  // It is on its way back.
  pause(0.12),
  ...PILES.flatMap(([x, y], i) => [
    moveTo('broom', { x: x + 30, y: y + 46, angle: i % 2 ? 24 : -24 }, 0.5),
    effect('sweep'),
    moveTo('broom', { x: x - 20, angle: i % 2 ? -24 : 24 }, 0.4),
    hide(`pile${i + 1}`),
  ]),
  moveTo('broom', { x: CORNER[0], y: CORNER[1], angle: 0 }, 0.3),
];
/** His hat and her wig come with a new head, which looks at the other one. */
const TURNED = ['role1', 'role2'].map((who) => wear(who, 'whole', 1));
/** One scarf around two necks pulls them together, whether they like it or not. */
const tied = (to: string): FindRule => ({
  ...give('scarf', to, '7'),
  late: true,
  runs: [
    hide('scarf'),
    show('thing7'),
    effect('boing'),
    // Whoever had no new head yet gets one now.
    ...TURNED,
    together(moveBy('role1', { x: 30 }, 0.3), moveBy('role2', { x: -30 }, 0.3)),
    pause(1.4),
    together(moveBy('role1', { x: -30 }, 0.3), moveBy('role2', { x: 30 }, 0.3)),
  ],
});

export default {
  price: {
    caption: '气还没消 ',
    from: 100,
    prices: {
      1: 10,
      2: 10,
      3: 20,
      4: 10,
      5: 10,
      6: 5,
      7: 10,
      8: 5,
      9: 5,
      10: 5,
      11: 5,
      12: 5,
      13: -20,
      14: -10,
      15: -20,
    },
    spare: 1,
  },
  does: {
    1: [wear('role2', 'whole', 1)],
    5: [wear('role1', 'whole', 1)],
    6: [effect('click'), swap('taken', 'free')],
  },
  opening: [say('sulks'), say('stiff')],
  rules: [
    give('wig', 'role1', '1'),
    give('rose', 'role1', '2'),
    { on: 'rug', do: 'left', way: 50, uses: true, runs: [effect('cloth'), hide('rug', 0.2), show('ring')] },
    give('ring', 'role1', '3'),
    give('kitten', 'role1', '4'),
    give('hat', 'role2', '5'),
    {
      on: 'dryer',
      do: 'drop',
      onto: 'fog',
      steady: true,
      find: '6',
      runs: [effect('wind'), hide('fog', 0.4), show('kitten')],
    },
    // It is still needed for the glass.
    { ...give('dryer', 'role2', '13', hit.finger), uses: false, runs: [effect('wind'), bump('role2')] },
    tied('role1'),
    tied('role2'),
    ...looksInto(8, 'dayNode', 'btnClick_dayShow'),
    ...PILES.map(
      (_, i): FindRule => ({
        on: 'broom',
        do: 'drop',
        onto: `pile${i + 1}`,
        hit: hit.boxes,
        steady: true,
        unless: ['9'],
        find: '9',
        late: true,
        runs: sweep,
      }),
    ),
    // Each has been wearing what belongs to the other one.
    give('tie', 'role1', '10'),
    give('silk', 'role2', '12'),
    { on: 'tie', again: true, unless: ['10'], runs: [remark('tie')] },
    { on: 'silk', again: true, unless: ['12'], runs: [remark('silk')] },
    // There is one socket, and the dryer is in it.
    ...['lights', 'plug', 'socket'].flatMap((on): FindRule[] => [
      { on, needs: ['6'], unless: ['11'], find: '11', runs: [effect('toggle'), hide('lights')] },
      ...(on === 'lights'
        ? []
        : [
            {
              on,
              do: 'pull',
              needs: ['6'],
              unless: ['11'],
              find: '11',
              runs: [effect('toggle'), hide('lights')],
            } as const,
            { on, do: 'pull', again: true, unless: ['6'], runs: [remark('11?')] } as const,
          ]),
    ]),
    { on: 'extinguisher', do: 'pull', again: true, runs: [remark('extinguisher')] },
    give('sale', 'role2', '14'),
    give('sale', 'role1', '14'),
    give('duster', 'role1', '15'),
    give('duster', 'role2', '15'),
  ],
  closing: [effect('door'), cutTo('morning'), say('arm')],
} satisfies FindOptions;
