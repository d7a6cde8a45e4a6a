import { actor, findScene, lastScene, node, screenSpot, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22376,
  level,
  texts,
  scenery: [
    sprite('steam=steam', { at: spot(556, 146), ownOrigin: true }),
    actor('duanAn', spot(756, 712), { scale: 0.76 }),
    sprite('men1=men1', { at: spot(500, 640), ownOrigin: true }),
    sprite('men2=men2', { at: spot(500, 640), ownOrigin: true, active: false }),
    sprite('frame=frame', { at: spot(500, 640), ownOrigin: true, z: 1 }),
    node('smoveNode', { at: spot(500, 400), size: [210, 400] }),
  ],
  innocent: [sprite('eye=eye', { at: spot(250, 250) }), sprite('slippers=slippers', { at: spot(300, 548) })],
  finds: {
    1: spot(500, 676),
    2: { at: spot(318, 640), z: 2 },
    3: { at: spot(716, 552), z: 2 },
    4: { at: spot(700, 450), touch: spot(704, 412), size: [70, 130], z: 2 },
    5: { at: spot(540, 226), z: 2 },
    6: spot(212, 626),
    7: { at: spot(770, 628), touch: spot(790, 634), size: [130, 70] },
    8: { at: spot(334, 400), z: 2 },
    9: { at: spot(470, 150), z: 2 },
    10: { at: spot(632, 330), z: 2 },
    11: { at: spot(418, 218), z: 2 },
    12: { at: spot(506, 520), hidden: true },
  },
  above: [
    lastScene(
      'side',
      sprite('lamp=lamp', { at: screenSpot(690, 650), ownOrigin: true }),
      sprite('bed=bed', { at: screenSpot(700, 1130), ownOrigin: true }),
      actor('grandma', screenSpot(664, 1022), { by: 'lap', scale: 1.06 }),
      actor('detective', screenSpot(812, 1030), { by: 'lap', scale: 1.06 }),
      actor('next', screenSpot(158, 1110)),
      actor('knocks', screenSpot(262, 1170), { scale: 1.06 }),
      sprite('shoeRow=shoeRow', { at: screenSpot(240, 1246) }),
      sprite('stroke=stroke', { at: screenSpot(420, 1140), ownOrigin: true }),
      sprite('thud=thud', { at: screenSpot(356, 730) }),
      actor('seller', screenSpot(524, 1074), { by: 'lap', scale: 1.06 }),
      actor('manager', screenSpot(430, 1316), { scale: 1.14 }),
    ),
  ],
});
