import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21877,
  level,
  texts,
  scenery: [
    sprite('10=thing10', { at: spot(726, 560), active: false }),
    sprite('castle=108', { at: spot(740, 590) }),
    actor('fish', spot(490, 530)),
    actor('wife', spot(244, 500)),
    actor('cat', spot(910, 560)),
  ],
  finds: {
    1: spot(250, 180),
    2: spot(560, 180),
    3: spot(150, 300),
    4: spot(356, 326),
    5: { at: spot(230, 600), hidden: true },
    6: spot(580, 310),
    7: spot(680, 240),
    8: spot(890, 300),
    9: spot(520, 650),
    10: { at: spot(726, 560), size: [110, 90], painted: true },
  },
  last: [sprite('food=food', { at: spot(490, 250), ownOrigin: true })],
  things: { 105: { picture: 'weed', at: spot(230, 590) } },
});
