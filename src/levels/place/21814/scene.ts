/*
 * Describes one place scene purely as data: a single placeScene call takes the level, its texts
 * and the tables below, and no behaviour is defined here. Things are known by number, and each
 * number from 36 to 50 occurs once, either among the places or in what one of the three hidden
 * owners wears. Keep those two sets apart when moving a thing. The closing group is laid out with
 * screenSpot, the rest with spot.
 */
import { actor, lastScene, node, placeScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Each stand shares its x with one owner and lies higher: 530 against 704 for the first two, 420
 * against 566 for the third. Move an owner and its stand together.
 */
const stand = (id: number, x: number, y: number) => node(`touch_${id}`, { at: spot(x, y), size: [214, 400], z: 1 });

export default placeScene({
  id: -21814,
  level,
  texts,
  places: {
    1: { at: [292, 668, 4], as: 'tag1', was: 'shade1' },
    2: { at: [470, 668, 4], as: 'tag2', was: 'shade2' },
    3: { at: [735, 675, 4], as: 'tag3', was: 'shade3' },
    37: { at: [292, 508, 0], scale: 0.7 },
    38: { at: [330, 577, 3], scale: 0.86 },
    39: [246, 566, 3],
    42: { at: [566, 575, 3], scale: 0.86 },
    44: { at: [578, 668, 3], scale: 0.6 },
    49: [478, 524, 0],
  },
  owners: {
    node_1: { figure: 'nuo', at: [292, 704], scale: 0.82, wears: [36, 41], hidden: true },
    node_2: { figure: 'lady', at: [478, 704], scale: 0.88, wears: [46, 47, 48, 50], hidden: true },
    node_3: { figure: 'boss', at: [735, 566], scale: 0.84, wears: [40, 43, 45], hidden: true },
  },
  scenery: [
    standing('party', spot(0, 0)),
    standing('fog', spot(0, 0)),
    standing('pines', spot(0, 0)),
    standing('summit', spot(0, 0)),
    standing('table', spot(0, 0), { z: 2 }),
    standing('motto', spot(382, 666), { z: 3 }),
    stand(1, 292, 530),
    stand(2, 478, 530),
    stand(3, 735, 420),
  ],
  innocent: [thing('pine', spot(524, 240), [310, 130]), thing('rock', spot(606, 360), [110, 76])],
  front: [standing('rope', spot(0, 0), { z: 5 }), standing('rope=behind', spot(0, 0), { z: 2.5 })],
  above: [
    lastScene(
      'clear',
      actor('pine0', screenSpot(252, 1010), { scale: 0.86 }),
      actor('pine2', screenSpot(752, 976), { scale: 0.86 }),
      actor('nuoThere', screenSpot(226, 1306), { scale: 0.74 }),
      standing('grill', screenSpot(236, 1330)),
      actor('ladyThere', screenSpot(772, 1312), { scale: 0.82 }),
      actor('joined', screenSpot(486, 1330), { scale: 1.24 }),
      standing('stool', screenSpot(628, 1338), { scale: 0.7 }),
    ),
  ],
  mark: [214, 330],
});
