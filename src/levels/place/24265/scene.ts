import { actor, lastScene, placeScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24265,
  level,
  texts,
  owners: {
    node_1: { figure: 'chang', at: [270, 478], scale: 0.62, wears: [1, 2, 3, 4, 5] },
    node_2: { figure: 'zhi', at: [500, 492], scale: 0.62, wears: [6, 7, 8, 9, 10] },
    node_3: { figure: 'long', at: [730, 474], scale: 0.62, wears: [11, 12, 13, 14, 15] },
  },
  scenery: [actor('guard', spot(500, 255), { scale: 0.41 })],
  innocent: [thing('cab', spot(238, 132)), thing('rabbit', spot(384, 456), { z: 2 })],
  front: [
    thing('sb', spot(530, 400), [96, 96], { active: false, z: 6 }),
    thing('smoke', spot(500, 380), { active: false, z: 8 }),
  ],
  above: [
    lastScene(
      'home',
      actor('again', screenSpot(500, 750), { scale: 0.74 }),
      actor('stray', screenSpot(168, 1070), { scale: 0.7 }),
      actor('tired1', screenSpot(286, 1160), { scale: 0.9 }),
      actor('tired3', screenSpot(750, 1160), { scale: 0.9 }),
      actor('tired2', screenSpot(520, 980), { scale: 0.78 }),
      standing('edge', screenSpot(0, 1010)),
    ),
  ],
});
