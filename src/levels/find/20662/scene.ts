import { actor, findScene, ride, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20662,
  level,
  texts,
  scenery: [
    ride(),
    actor('driver', spot(130, 716), { scale: 0.8 }),
    actor('zhongLi', spot(400, 716), { scale: 0.84 }),
    actor('boss', spot(630, 716), { scale: 0.84 }),
  ],
  finds: {
    2: { at: spot(780, 660), hidden: true },
    3: spot(672, 470),
    4: spot(250, 660),
    5: spot(420, 590),
    6: spot(632, 620),
    7: spot(412, 130),
    8: spot(560, 360),
    9: spot(500, 670),
    10: spot(276, 470),
    11: spot(890, 640),
    12: spot(740, 470),
    13: spot(510, 500),
  },
  things: { baobao: { picture: 'bag', at: spot(780, 670) } },
  last: [sprite('sea=sea', { at: spot(500, 390), ownOrigin: true })],
});
