import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21205,
  level,
  texts,
  scenery: [
    actor('grandpa', spot(440, 540), { scale: 0.84 }),
    sprite('yugan=yugan', { at: spot(590, 400) }),
    sprite('10=thing10', { at: spot(176, 440), active: false }),
    sprite('caocong=caocong', { at: spot(180, 440) }),
  ],
  finds: {
    1: spot(706, 330),
    2: spot(300, 540),
    3: spot(186, 540),
    4: spot(176, 652),
    5: spot(548, 556),
    6: spot(306, 440),
    7: spot(326, 652),
    8: spot(476, 652),
    9: spot(836, 560),
    10: { at: spot(176, 440), size: [110, 90], painted: true },
    11: spot(706, 470),
    12: spot(668, 650),
  },
});
