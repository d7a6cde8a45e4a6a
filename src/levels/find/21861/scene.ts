/*
 * Sets finds inside the mouth and lays the jaws in front of them, with the chair before the corner
 * where find 12 hides. Nodes without a picture, eye and smoveNode, only mark areas the rules use:
 * one takes the book, the other is swiped to move the chair.
 */
import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Several spots must stay in step. The eye node and find 6 share (664, 100), and the bird and find
 * 11 share (238, 372), because each find is scored by a drop there. The horn hangs straight below
 * the cord, both at x 560.
 */
export default findScene({
  id: -21861,
  level,
  texts,
  scenery: [
    sprite('home=home', { at: spot(500, 390), active: false }),
    actor('dentist', spot(236, 650), { scale: 0.62 }),
    sprite('drool=drool', { at: spot(0, 0), ownOrigin: true, active: false }),
    sprite('cord=cord', { at: spot(560, 380) }),
  ],
  finds: {
    1: spot(308, 298),
    2: { at: spot(403, 262), angle: 0 },
    3: spot(500, 290),
    4: spot(700, 320),
    5: spot(390, 562),
    6: { at: spot(664, 100), size: [140, 130], hidden: true, painted: true },
    7: spot(596, 600),
    8: { at: spot(312, 566), angle: -10 },
    9: spot(598, 320),
    10: { at: spot(430, 626), z: 3 },
    11: { at: spot(238, 372), size: [110, 110], hidden: true, painted: true },
    12: { at: spot(782, 440), hidden: true },
  },
  things: {
    book: { picture: '6', at: spot(500, 602) },
    horn: { picture: '11', at: spot(560, 486) },
  },
  front: [
    sprite('jaws=jaws', { at: spot(500, 390) }),
    sprite('yizi=yizi', { at: spot(806, 764), ownOrigin: true, z: 4 }),
    node('eye', { at: spot(664, 100), size: [150, 140] }),
    sprite('song=song', { at: spot(350, 300), active: false }),
    node('smoveNode', { at: spot(806, 520), size: [200, 380] }),
  ],
  innocent: [
    sprite('bird=bird', { at: spot(238, 372) }),
    sprite('smile=smile', { at: spot(648, 648), ownOrigin: true, z: 3 }),
  ],
  last: [
    actor('finder', spot(452, 604), { scale: 0.76 }),
    actor('lodger', spot(700, 604), { scale: 0.96 }),
    sprite('lens=lens', { at: spot(664, 104), ownOrigin: true }),
  ],
});
