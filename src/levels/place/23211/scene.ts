/*
 * Lays out the staircase board: five figures stand one to a step, and a lot covers the emblem of
 * each one named in HIDDEN. The lots and the trail start inactive because the level shows them
 * itself, the lots at the opening and the trail once everyone is dressed. A sprite name such as
 * lot=lot_node_2 gives the picture first and then the name by which the level finds the node.
 */
import {
  actor,
  lastScene,
  on,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level, { HIDDEN } from './index.ts';
import texts from './texts.ts';

/** On the front of each step. */
const LOTS: Readonly<Record<string, readonly [x: number, y: number]>> = {
  node_2: [221, 684],
  node_4: [359, 638],
  node_3: [497, 566],
  node_5: [635, 494],
};

/**
 * Each figure stands 4 below the top of its step as drawn: 652 for 648, 364 for 360.
 */
export default placeScene({
  id: -23211,
  level,
  texts,
  places: { 4: [836, 358, 2], 8: [184, 652, 5] },
  scenery: [
    ...HIDDEN.map((who) => sprite(`lot=lot_${who}`, { at: spot(...(LOTS[who] ?? [0, 0])), active: false })),
    standing('trail', spot(0, 0), { active: false }),
  ],
  innocent: [thing('bag', spot(302, 588), { z: 5, scale: 0.86 }), thing('cap', spot(236, 252))],
  owners: {
    node_2: { figure: 'maid', at: [226, 652, 4], scale: 0.8, wears: [5, 6, 7] },
    node_4: { figure: 'suspect', at: [360, 580], scale: 0.6, wears: [12, 13, 14, 15] },
    node_3: { figure: 'nun', at: [498, 508], scale: 0.6, wears: [9, 10, 11] },
    node_5: { figure: 'constable', at: [636, 436], scale: 0.6, wears: [16, 17, 18] },
    node_1: { figure: 'princess', at: [770, 364], scale: 0.6, wears: [1, 2, 3] },
  },
  above: [
    lastScene(
      'court',
      actor('face', screenSpot(476, 1640), { scale: 2.9 }),
      sprite('15=stuck', { at: on('face', 'mouth'), scale: 3.4 }),
      thing('room', screenSpot(500, 875)),
      actor('queen', screenSpot(806, 820), { scale: 0.74 }),
      actor('knew', screenSpot(230, 1330), { scale: 0.9 }),
      actor('finds', screenSpot(792, 1330), { scale: 0.9 }),
      thing('lens', screenSpot(500, 875)),
      actor('sweeps', screenSpot(590, 1340), { scale: 0.9 }),
    ),
  ],
});
