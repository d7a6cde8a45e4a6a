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

export default findScene({
  id: -22382,
  level,
  texts,
  innocent: [standing('pail', spot(800, 572)), thing('sum', spot(500, 226), [200, 60])],
  scenery: [
    sprite('men2=men2', { at: spot(880, 360), active: false }),
    sprite('men1=men1', { at: spot(880, 360) }),
    node('smoveNode', { at: spot(880, 370), size: [190, 300] }),
    actor('dino', spot(480, 700)),
    standing('desk', spot(484, 704)),
  ],
  finds: {
    31: spot(240, 588),
    32: spot(760, 290),
    33: spot(640, 640),
    34: spot(414, 596),
    35: spot(560, 150),
    36: spot(720, 676),
    37: spot(140, 440),
    38: spot(130, 660),
    39: spot(330, 480),
    40: spot(650, 460),
    41: spot(300, 200),
    42: { at: spot(880, 380), hidden: true },
  },
  above: [
    lastScene('hiring', standing('seat', screenSpot(304, 1316)), actor('dad', screenSpot(304, 1316), { scale: 1.5 })),
  ],
});
