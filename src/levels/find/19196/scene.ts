import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -19196,
  level,
  texts,
  scenery: [
    actor('landlady', spot(266, 706), { scale: 0.82 }),
    actor('boss', spot(410, 716), { scale: 0.82 }),
    actor('zhongLi', spot(590, 716), { scale: 0.82 }),
    actor('rider', spot(740, 710), { scale: 0.82 }),
  ],
  finds: {
    1: spot(330, 240),
    2: spot(660, 130),
    3: spot(86, 250),
    4: spot(800, 230),
    5: spot(560, 250),
    6: spot(170, 366),
    7: spot(500, 676),
    8: spot(900, 420),
    9: spot(500, 110),
    10: spot(500, 560),
    11: spot(660, 620),
    12: spot(694, 256),
  },
  last: [sprite('arrived=arrived', { at: spot(500, 214) })],
});
