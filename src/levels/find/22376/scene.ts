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
  innocent: [
    thing('eye', spot(250, 250)),
    thing('slippers', spot(300, 548)),
    thing('umbrella', spot(690, 412)),
    // What the neighbours own stays theirs: a sign, a spyhole, a mat.
    node('refusal', { at: spot(224, 127), size: [84, 60] }),
    node('hole', { at: spot(775, 218), size: [64, 64] }),
    node('welcome', { at: spot(178, 520), size: [90, 60] }),
    node('shoes', { at: spot(497, 618), size: [130, 60], z: 2 }),
    node('bell', { at: spot(862, 310), size: [70, 80] }),
  ],
  finds: {
    1: { at: spot(500, 676), touch: spot(500, 680), size: [280, 60] },
    2: { at: spot(318, 640), z: 2 },
    3: { at: spot(698, 560), z: 2 },
    4: { at: spot(232, 424), touch: spot(236, 386), size: [70, 130], z: 2 },
    5: { at: spot(574, 232), z: 2 },
    6: spot(212, 626),
    7: { at: spot(770, 628), touch: spot(790, 634), size: [130, 70] },
    8: { at: spot(400, 420), z: 2 },
    9: { at: spot(470, 150), z: 2 },
    10: { at: spot(632, 330), z: 2 },
    11: { at: spot(452, 260), painted: true, mark: { at: spot(588, 400), size: [90, 90] } },
    12: { at: spot(506, 520), hidden: true },
  },
  things: {
    keys: { picture: '11', at: spot(452, 260), z: 2 },
    blanket: { picture: 'blanket', at: spot(770, 640), z: 1 },
  },
  front: [standing('tenant', spot(212, 692), { z: 3 })],
  above: [
    lastScene(
      'side',
      standing('lamp', screenSpot(690, 650)),
      standing('bed', screenSpot(716, 1130), { scale: 0.9 }),
      actor('grandma', screenSpot(690, 1030), { by: 'lap' }),
      actor('detective', screenSpot(800, 1036), { by: 'lap' }),
      actor('next', screenSpot(158, 1110)),
      standing('aslant', screenSpot(430, 1140)),
      actor('knocks', screenSpot(256, 1190), { scale: 1.06 }),
      thing('shoeRow', screenSpot(252, 1270)),
      thing('thud', screenSpot(366, 720)),
      actor('seller', screenSpot(590, 1090), { by: 'lap' }),
      actor('manager', screenSpot(500, 1316), { scale: 1.14 }),
    ),
  ],
});
