import { actor, lastScene, placeScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24265,
  level,
  texts,
  owners: {
    node_1: { figure: 'chang', at: [252, 496], scale: 0.64, wears: [1, 2, 3, 4, 5] },
    node_2: { figure: 'zhi', at: [500, 482], scale: 0.6, wears: [6, 7, 8, 9, 10] },
    node_3: { figure: 'long', at: [752, 404], scale: 0.6, wears: [11, 12, 13, 14, 15] },
  },
  scenery: [actor('guard', spot(500, 255), { scale: 0.41 })],
  innocent: [thing('cab', spot(752, 424), { scale: 1.15 }), thing('rabbit', spot(384, 456), { z: 2 })],
  front: [
    thing('sb', spot(530, 400), [96, 96], { active: false, z: 6 }),
    thing('smoke', spot(500, 380), { active: false, z: 8 }),
  ],
  above: [
    lastScene(
      'home',
      actor('again', screenSpot(762, 1216), { scale: 1.25 }),
      actor('stray', screenSpot(606, 1220), { scale: 1 }),
      actor('tired1', screenSpot(254, 1170), { scale: 1.3 }),
      actor('tired2', screenSpot(430, 1180), { scale: 1.3 }),
      actor('tired3', screenSpot(440, 1276), { scale: 1.1 }),
      standing('edge', screenSpot(0, 1344)),
    ),
  ],
});
