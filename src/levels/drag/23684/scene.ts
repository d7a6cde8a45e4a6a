import { actor, lastScene, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23684,
  level,
  texts,
  token: 'token',
  scenery: [actor('ye', [0, -336], { scale: 1.16 }), standing('desk', [0, -330])],
  innocent: [actor('grandma', [252, -214], { scale: 0.56 }), standing('thermos', [64, -338])],
  things: {
    1: { at: [-188, 206], scale: 0.8 },
    2: [-122, -150],
    3: [126, -150],
    4: [138, 70],
    5: { at: [-268, -196], to: [-262, -196] },
    6: [250, 70],
    7: [-130, -338],
    8: [-254, -338],
    9: [0, -150],
    10: [206, 206],
    11: [214, -338],
  },
  front: [sprite('frame=frame', { at: [0, 0] })],
  above: [
    lastScene(
      'pane',
      actor('grad', screenSpot(400, 1330), { scale: 1.8 }),
      standing('bill', screenSpot(700, 1010)),
      sprite('frame=frame2', { at: screenSpot(500, 875) }),
      sprite('purse=empty', { at: screenSpot(500, 1360), ownOrigin: true }),
    ),
  ],
});
