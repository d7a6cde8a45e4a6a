import { bump, effect, hide, moveBy, type PlaceListOptions, say, show, together } from '../../../common/place/index.ts';

/** Somebody gives up and goes, with whatever he was given. */
const leaves = (...who: string[]) => [
  effect('steps'),
  together(...who.map((one) => moveBy(one, { x: -560 }, 0.9))),
  hide(who),
];

/** All she wants is to finish her milk tea. */
export default {
  items: {
    1: { who: 'nv', runs: leaves('node_1') },
    2: { who: 'nv', needs: ['bag'], later: true, runs: leaves('node_2') },
    4: { who: 'nv', runs: leaves('node_4') },
    7: {
      onto: 'ground',
      runs: [
        effect('bird'),
        together(moveBy('imgNode/7', { x: -330, y: 300, scale: -0.5 }, 0.8), moveBy('node_5', { x: -560 }, 0.8)),
        hide('node_5'),
        show('far', 0.2),
      ],
    },
    8: { onto: 'node_6', runs: leaves('imgNode/8', 'node_6') },
    9: { onto: 'bike', runs: [effect('bolt'), ...leaves('imgNode/9', 'rider')] },
    3: { onto: 'kid', needs: ['1'] },
  },
  rules: [
    { on: 'btn', done: 'bag', runs: [effect('zip'), bump('btn')] },
    { on: 'btn5', done: 'phone', needs: ['2'], runs: [effect('phone'), say('mum'), ...leaves('node_3')] },
  ],
  closing: [show('last', 0.2), say('paint'), show('backs', 0.3), effect('gasp')],
} satisfies PlaceListOptions;
