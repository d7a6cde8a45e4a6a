/*
 * Builds the landing around the door and hands it, with rules and texts, to findScene. Pictures
 * make up what is seen, while bare nodes only mark areas that answer to touch. The last scene has
 * its own places on the screen and shows the door from the side.
 */
import { actor, findScene, lastScene, node, screenSpot, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Struts, both leaves and frame share the spot 500, 640, since they are drawn about one origin;
 * moving one alone would pull the door apart. The frame has z 1 to lie over the leaf, and the
 * finds on the door have 2. Gestures go to smoveNode, not to a leaf. Find 11 is painted because
 * the keys show its picture and can be dragged; its mark at 588, 400 is on the knob.
 */
export default findScene({
  id: -22376,
  level,
  texts,
  scenery: [
    standing('steam', spot(556, 146)),
    actor('duanAn', spot(756, 712), { scale: 0.76 }),
    standing('struts', spot(500, 640)),
    standing('men1', spot(500, 640)),
    standing('men2', spot(500, 640), { active: false }),
    standing('frame', spot(500, 640), { z: 1 }),
    node('smoveNode', { at: spot(500, 400), size: [210, 400] }),
  ],
  innocent: [
    thing('eye', spot(250, 250)),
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
      standing('lamp', screenSpot(730, 566)),
      standing('stool', screenSpot(730, 1200)),
      actor('seller', screenSpot(730, 1062), { by: 'lap', scale: 1.3 }),
      standing('aslant', screenSpot(460, 1160)),
      actor('knocks', screenSpot(250, 1226), { scale: 1.24 }),
      thing('thud', screenSpot(396, 700)),
      actor('manager', screenSpot(530, 1326), { scale: 1.4 }),
    ),
  ],
});
