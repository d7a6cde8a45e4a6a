/*
 * Lays out the wedding: where each item ends up, who stands there from the start, and the closing
 * picture above it. Three columns 300 wide, bride, road and groom, fill x 50 to 950 side by side
 * and are the targets index.ts names with onto. Names used here have to agree with pictures.ts and
 * with the runs of index.ts, whose closing cuts to 'next'.
 */
import {
  actor,
  breathing,
  lastScene,
  node,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Several spots follow from the trees. The bride's foot is at x 244 with scale 0.9, and her crown
 * is drawn 24 to the right of it, so its middle is 244 + 24 * 0.9 = 265.6: hence 266 for the veil
 * and peeks. Move a tree and these must move too.
 */
export default placeScene({
  id: -23699,
  level,
  texts,
  places: {
    27: [256, 552, 2],
    21: [640, 236, 4],
    31: { at: [266, 254, 3], scale: 1.5 },
    28: [744, 552, 2],
    29: [744, 512, 3],
    30: { at: [258, 138, 4], scale: 1.08 },
    22: [500, 366, 3],
    32: { at: [500, 406, 1], scale: 0.76 },
    24: [500, 402, 3],
    20: [338, 436, 2],
    23: { at: [199, 402, 1], scale: 0.9 },
    25: [732, 658, 3],
    26: [716, 624, 4],
    33: [356, 648, 3],
    35: [580, 546, 5],
  },
  innocent: [standing('bus', spot(500, 412), { scale: 0.44 }), thing('nuts', spot(256, 654), { scale: 1.25, z: 3 })],
  scenery: [
    thing('peeks', spot(266, 280), { z: 4, active: false }),
    node('bride', { at: spot(200, 390), size: [300, 780] }),
    node('road', { at: spot(500, 390), size: [300, 780] }),
    node('groom', { at: spot(800, 390), size: [300, 780] }),
    standing('she', spot(244, 650), { scale: 0.9 }, breathing(3.4)),
    standing('he', spot(756, 650), { scale: 0.9 }, breathing(3.7)),
    thing('bird', spot(254, 136), { z: 3 }),
    actor('aunt', spot(420, 640), { scale: 0.54, z: 4 }),
    actor('kid', spot(474, 704), { scale: 0.62, z: 4 }),
    actor('old', spot(576, 664), { scale: 0.56, z: 4 }),
  ],
  above: [
    lastScene(
      'next',
      actor('sapling', screenSpot(480, 1316), { scale: 1.7 }),
      // Behind his back.
      thing('spade', screenSpot(812, 1240)),
      actor('kid2', screenSpot(758, 1340), { scale: 1 }),
      sprite('tune=tune1', { at: screenSpot(836, 930) }),
    ),
  ],
});
