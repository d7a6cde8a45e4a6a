import { bump, effect, hide, moveBy, type PlaceListOptions, pause, say, show } from '../../../common/place/index.ts';

/** Somebody gives up and goes. */
const leaves = (who: string) => [effect('steps'), moveBy(who, { x: -520 }, 0.8), hide(who)];

/** All she wants is to finish her milk tea. */
export default {
  items: {
    1: { who: 'nv', runs: leaves('node_1') },
    2: { who: 'nv', needs: ['bag'], later: true, runs: leaves('node_2') },
    4: { who: 'nv', runs: leaves('node_4') },
    7: { onto: 'ground', runs: [effect('bird'), ...leaves('node_5')] },
    8: { onto: 'node_6', runs: [moveBy('imgNode/8', { x: -520 }, 0.8), ...leaves('node_6')] },
    9: { onto: 'bike', runs: [effect('bolt'), ...leaves('rider')] },
    3: { onto: 'kid', needs: ['1'] },
  },
  rules: [
    { on: 'btn', done: 'bag', runs: [effect('zip'), bump('btn')] },
    { on: 'btn5', done: 'phone', needs: ['2'], runs: [effect('phone'), say('mum'), ...leaves('node_3')] },
  ],
  closing: [show('last', 0.2), say('paint'), pause(0.3)],
} satisfies PlaceListOptions;
