/*
 * Sets up the building site: the layers of the school share one spot, with the ministers, the tub,
 * the girl and the tools around it. Names join it to steps.ts, which uses site and area_pool as
 * targets; in a name like pool=area_pool the picture comes first and the node second. What appears
 * only later starts with active false.
 */
import {
  actor,
  assembled,
  bubbleOf,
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

/**
 * The court, the council and the raised hands stand on one spot, and steps.ts swaps each for the
 * next, so only the first of them starts active.
 */
export default placeScene({
  id: -24138,
  level,
  texts,
  places: {
    18: { at: [784, 300, 2], as: 'hung' },
    ...assembled([590, 610, 1], 21, 7, 3, 12, 32, 30, 2),
    19: { at: [712, 622, 9], as: 'tipped19' },
    17: { at: [784, 622, 9], as: 'tipped17' },
  },
  owners: { huangshang: { figure: 'emperor', at: [284, 560, 8], scale: 0.7, wears: [1], side: [0, 350] } },
  scenery: [node('site', { at: spot(600, 470), size: [470, 420] })],
  innocent: [
    standing('court', spot(590, 590), { scale: 0.5 }),
    standing('council', spot(590, 590), { scale: 0.5, z: 3.5, active: false }),
    standing('raised', spot(590, 590), { scale: 0.5, z: 7.5, active: false }),
    standing('seal', spot(206, 650), { scale: 0.85, z: 9 }),
  ],
  front: [
    bubbleOf('皇上:man', spot(330, 130)),
    sprite('pool=area_pool', { at: spot(750, 656), size: [176, 78], z: 8 }),
    actor('nvhai', spot(410, 700), { scale: 0.78, z: 8 }),
    actor('digger=excavator', spot(660, 640), { z: 10, active: false }),
    actor('sparks=dianhan', spot(590, 520), { z: 10, active: false }),
    actor('brush=shuazi', spot(590, 500), { z: 10, active: false }),
    standing('ruin', spot(590, 610), { z: 7, active: false }),
  ],
  above: [
    lastScene(
      'class',
      actor('teacher', screenSpot(774, 1060), { scale: 0.88 }),
      actor('behind', screenSpot(216, 1160), { scale: 1.1 }),
      standing('bench', screenSpot(216, 1230)),
      standing('stool', screenSpot(462, 1218)),
      actor('pupil', screenSpot(480, 1310), { scale: 1.4 }),
      standing('desk', screenSpot(652, 1140)),
    ),
  ],
});
