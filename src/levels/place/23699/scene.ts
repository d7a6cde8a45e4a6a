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
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23699,
  level,
  texts,
  places: {
    27: [256, 552, 2],
    21: [396, 196, 4],
    31: { at: [272, 124, 3], scale: 1.25 },
    28: [744, 552, 2],
    29: [744, 512, 3],
    30: { at: [726, 78, 3], scale: 1.2 },
    22: [500, 334, 3],
    32: { at: [500, 384, 1], scale: 0.8 },
    24: [500, 378, 3],
    20: [346, 412, 2],
    23: [652, 390, 2],
    25: [344, 664, 3],
    26: [344, 618, 4],
    33: [664, 644, 3],
    35: [580, 546, 4],
  },
  innocent: [standing('bus', spot(500, 440), { scale: 0.56 }), sprite('nuts=nuts', { at: spot(230, 684) })],
  scenery: [
    node('bride', { at: spot(200, 390), size: [300, 780] }),
    node('road', { at: spot(500, 390), size: [300, 780] }),
    node('groom', { at: spot(800, 390), size: [300, 780] }),
    standing('she', spot(244, 650), {}, breathing(3.4)),
    standing('he', spot(756, 650), {}, breathing(3.7)),
    actor('aunt', spot(424, 664), { scale: 0.56 }),
    actor('kid', spot(500, 696), { scale: 0.56 }),
    actor('old', spot(576, 664), { scale: 0.56 }),
  ],
  above: [
    lastScene(
      'next',
      actor('aunt2', screenSpot(218, 1240), { scale: 0.8 }),
      actor('old2', screenSpot(790, 1240), { scale: 0.8 }),
      sprite('spade=spade', { at: screenSpot(300, 1200) }),
      actor('sapling', screenSpot(430, 1290), { scale: 1.6 }),
      sprite('can=can', { at: screenSpot(740, 1286) }),
      actor('kid2', screenSpot(664, 1324), { scale: 1.25 }),
      sprite('tune=tune1', { at: screenSpot(836, 896) }),
    ),
  ],
});
