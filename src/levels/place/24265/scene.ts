import { actor, lastScene, placeScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24265,
  level,
  texts,
  owners: {
    node_1: { figure: 'chang', at: [262, 486], scale: 0.64, wears: [1, 2, 3, 4, 5] },
    node_2: { figure: 'zhi', at: [500, 486], scale: 0.64, wears: [6, 7, 8, 9, 10] },
    node_3: { figure: 'long', at: [738, 486], scale: 0.64, wears: [11, 12, 13, 14, 15] },
  },
  scenery: [thing('clock', spot(500, 150))],
  innocent: [thing('cab', spot(228, 170), { scale: 0.8 }), thing('rabbit', spot(616, 462), { z: 2, scale: 0.8 })],
  front: [
    actor('runaway', spot(386, 694), { scale: 0.58, z: 5 }),
    actor('floats', spot(730, 644), { z: 5, active: false }),
    actor('returned', spot(318, 646), { active: false }),
    thing('sb', spot(532, 423), [96, 96], { active: false, z: 6 }),
    thing('smoke', spot(500, 404), { active: false, z: 8 }),
  ],
  above: [
    lastScene(
      'home',
      actor('again', screenSpot(500, 682)),
      standing('later', screenSpot(500, 740)),
      actor('tired1', screenSpot(252, 1262), { scale: 1.14 }),
      actor('tired3', screenSpot(742, 1262), { scale: 1.14 }),
      actor('tired2', screenSpot(500, 1290), { scale: 1.2 }),
      standing('edge', screenSpot(0, 1344)),
    ),
  ],
});
