/*
 * Sets out the level's stage as one tokenScene call: scenery, innocent bystanders, what stands in
 * front, the ten numbered things and the closing scene. The numbers under things are the keys the
 * level's rules go by, so a thing keeps its number when it moves.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  screenSpot,
  sprite,
  standing,
  thing,
  tokenScene,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * In 'smear=smear1' the picture comes before the equals sign and the node's own name after it, so
 * five smears share one picture. Their angles fan out evenly from 17.2 degrees down to -17.2, in
 * steps of 8.6. The actor nai, her tears and thing 8 share the scale 1.24 and the height -236;
 * change them together.
 */
export default tokenScene({
  id: -24306,
  level,
  texts,
  token: 'token',
  scenery: [
    standing('props', [0, 0]),
    // What the driver has in his headlights.
    standing('lights', [0, 0]),
    ...[2, 1, 0, -1, -2].map((way, i) =>
      sprite(`smear=smear${i + 1}`, { at: [0, -640], angle: way * 8.6, ownOrigin: true }),
    ),
  ],
  innocent: [
    actor('fang', [-20, -232], { scale: 0.46 }),
    thing('route', [-250, 396], { z: 9 }),
    thing('mirror', [64, 392], { z: 9 }),
    // Its place; what swings takes no touch.
    thing('wiper', [346, -190], [44, 290]),
  ],
  front: [
    actor('nai', [-206, -236], { scale: 1.24 }),
    standing('tears', [-206, -236], { scale: 1.24 }),
    standing('blade=swing', [352, -334]),
    standing('cabin', [-500, 875]),
    bubbleOf('石狮子奶奶:grandma', [-60, 260]),
  ],
  things: {
    1: { at: [8, -130], z: -4 },
    2: [-300, -340],
    3: { at: [0, 120], z: -2 },
    4: { at: [-84, -128], z: -5 },
    5: { at: [276, -344], z: 4 },
    6: [-150, -340],
    7: [60, -340],
    8: { at: [206, -236], z: 3, scale: 1.24 },
    9: { at: [96, -150], z: -3, to: [0, -166] },
    10: { at: [296, 50], z: -1, to: [0, 10] },
  },
  figures: ['8', '8new'],
  above: [
    lastScene(
      'duty',
      standing('queue', screenSpot(640, 1206)),
      actor('inspector', screenSpot(300, 1326), { scale: 2 }),
      actor('first', screenSpot(590, 1330), { scale: 1.1 }),
    ),
  ],
});
