import { actor, node, type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** All parts of the building share one place. */
const on = (id: number, z: number): Place => ({ at: [560, 610, z], as: `part${id}` });

export default placeScene({
  id: -24138,
  level,
  texts,
  places: {
    18: [392, 486, 2],
    21: on(21, 1),
    7: on(7, 2),
    3: on(3, 3),
    12: on(12, 4),
    32: on(32, 5),
    30: on(30, 6),
    2: on(2, 7),
    19: [694, 668, 9],
    17: [786, 668, 9],
  },
  owners: { huangshang: { figure: 'emperor', at: [232, 690, 8], scale: 0.76, wears: [1], side: [0, 330] } },
  scenery: [node('site', { at: spot(570, 470), size: [470, 420] })],
  front: [
    sprite('pool=area_pool', { at: spot(740, 684), size: [170, 84], z: 8 }),
    actor('nvhai', spot(352, 694), { scale: 0.78, z: 8 }),
    actor('digger=excavator', spot(640, 640), { z: 10, active: false }),
    actor('sparks=dianhan', spot(560, 520), { z: 10, active: false }),
    actor('brush=shuazi', spot(560, 500), { z: 10, active: false }),
    sprite('ruin=ruin', { at: spot(560, 610), ownOrigin: true, z: 11, active: false }),
  ],
});
