import { actor, findScene, lastScene, node, screenSpot, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22376,
  level,
  texts,
  scenery: [
    standing('steam', spot(556, 146)),
    actor('duanAn', spot(756, 712), { scale: 0.76 }),
    standing('men1', spot(500, 640)),
    standing('men2', spot(500, 640), { active: false }),
    standing('frame', spot(500, 640), { z: 1 }),
    node('smoveNode', { at: spot(500, 400), size: [210, 400] }),
  ],
  innocent: [thing('eye', spot(250, 250)), thing('slippers', spot(300, 548))],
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
      standing('lamp', screenSpot(690, 650)),
      standing('bed', screenSpot(700, 1130)),
      actor('grandma', screenSpot(664, 1022), { by: 'lap', scale: 1.06 }),
      actor('detective', screenSpot(812, 1030), { by: 'lap', scale: 1.06 }),
      actor('next', screenSpot(158, 1110)),
      actor('knocks', screenSpot(262, 1170), { scale: 1.06 }),
      thing('shoeRow', screenSpot(240, 1246)),
      standing('stroke', screenSpot(420, 1140)),
      thing('thud', screenSpot(356, 730)),
      actor('seller', screenSpot(524, 1074), { by: 'lap', scale: 1.06 }),
      actor('manager', screenSpot(430, 1316), { scale: 1.14 }),
    ),
  ],
});
