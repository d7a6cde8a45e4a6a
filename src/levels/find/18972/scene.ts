import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -18972,
  level,
  texts,
  scenery: [actor('officer', spot(492, 560), { scale: 1.02 })],
  finds: {
    1: spot(366, 540),
    2: spot(180, 320),
    3: spot(836, 300),
    4: spot(562, 640),
    5: spot(146, 620),
    6: spot(650, 470),
    7: spot(96, 480),
    8: spot(340, 270),
    9: spot(836, 520),
    10: spot(606, 296),
    11: spot(336, 654),
    12: spot(776, 650),
  },
  last: [sprite('tow=tow', { at: spot(500, 390), ownOrigin: true })],
});
