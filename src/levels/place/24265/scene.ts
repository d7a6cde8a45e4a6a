import { actor, lastScene, placeScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24265,
  level,
  texts,
  owners: {
    node_1: { figure: 'chang', at: [250, 470], scale: 0.74, wears: [1, 2, 3, 4, 5] },
    node_2: { figure: 'zhi', at: [486, 462], scale: 0.54, wears: [6, 7, 8, 9, 10] },
    node_3: { figure: 'long', at: [752, 392], scale: 0.6, wears: [11, 12, 13, 14, 15] },
  },
  scenery: [actor('guard', spot(590, 196), { scale: 0.37, by: 'lap' })],
  innocent: [thing('cab', spot(752, 412), { scale: 1.15 }), thing('rabbit', spot(604, 440), { z: 2 })],
  front: [
    actor('runaway', spot(386, 694), { scale: 0.58, z: 5 }),
    actor('floats', spot(730, 644), { z: 5, active: false }),
    actor('returned', spot(318, 646), { active: false }),
    thing('sb', spot(512, 407), [96, 96], { active: false, z: 6 }),
    thing('smoke', spot(486, 390), { active: false, z: 8 }),
  ],
  above: [
    lastScene(
      'home',
      actor('again', screenSpot(776, 1250), { scale: 1.16 }),
      actor('stray', screenSpot(640, 1290), { scale: 0.8 }),
      actor('tired1', screenSpot(238, 1250), { scale: 1.3 }),
      actor('tired2', screenSpot(540, 1240), { scale: 1.3 }),
      actor('tired3', screenSpot(390, 1300), { scale: 1.3 }),
      standing('edge', screenSpot(0, 1344)),
    ),
  ],
});
