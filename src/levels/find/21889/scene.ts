/*
 * Sets out a scene as data for findScene, together with the level rules and texts imported beside
 * it. Twelve numbered finds lie among people and props. Finds 5 and 7 start hidden at places where
 * the `front` list puts the nodes `102` and `101`, so those two must be dealt with first. The
 * closing picture `night` is placed with screenSpot instead of spot.
 */
import {
  actor,
  findScene,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Integer keys of an object are walked in ascending order, so writing 8, 12, 1 under `finds` sets
 * no order of play. `seated` starts inactive beside `101`, as `wa` does on the spot of `bag`.
 */
export default findScene({
  id: -21889,
  level,
  texts,
  innocent: [
    thing('moon', spot(230, 130)),
    standing('hay', spot(86, 584)),
    actor('zhongLi', spot(872, 716), { scale: 0.6, z: 1 }),
  ],
  scenery: [
    actor('uncle', spot(838, 596), { scale: 0.46 }),
    standing('stack', spot(940, 574), { inner: true }),
    actor('classmate', spot(964, 690), { scale: 0.6 }),
    actor('jiaHao', spot(410, 736), { scale: 0.92, z: 1 }),
    sprite('wa=img_wa', { at: spot(262, 668), active: false }),
    sprite('bag=img_bag_close', { at: spot(262, 668) }),
  ],
  finds: {
    8: spot(90, 424),
    12: spot(940, 376),
    1: spot(500, 196),
    10: spot(546, 470),
    3: spot(546, 650),
    2: spot(250, 520),
    11: spot(236, 396),
    9: spot(648, 590),
    4: spot(752, 536),
    5: { at: spot(262, 650), hidden: true },
    6: spot(92, 640),
    7: { at: spot(756, 656), hidden: true },
  },
  front: [
    node('102', { at: spot(262, 650), size: [110, 100] }),
    sprite('laji=img_laji', { at: spot(756, 664) }),
    node('101', { at: spot(756, 664), size: [140, 110] }),
    actor('seated', spot(756, 650), { by: 'lap', scale: 0.62, active: false, z: 1 }),
  ],
  above: [
    lastScene(
      'night',
      standing('leaving', screenSpot(222, 1096), { scale: 1.5 }),
      standing('back', screenSpot(690, 1200)),
      sprite('stool=rest', { at: screenSpot(500, 1268), scale: 2.5 }),
      actor('lies1', screenSpot(378, 1200), { by: 'lap', scale: 0.96 }),
      actor('lies3', screenSpot(622, 1200), { by: 'lap', scale: 0.96 }),
      actor('lies2', screenSpot(500, 1206), { by: 'lap', scale: 1.06 }),
    ),
  ],
});
