import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21205,
  level,
  texts,
  scenery: [
    actor('monger', spot(736, 556), { scale: 0.6, active: false }),
    actor('grandpa', spot(310, 680), { scale: 0.94 }),
    sprite('yugan=yugan', { at: spot(490, 420) }),
    sprite('10=thing10', { at: spot(866, 676), active: false }),
    sprite('caocong=caocong', { at: spot(870, 680) }),
  ],
  finds: {
    1: spot(632, 420),
    2: spot(640, 664),
    3: spot(70, 560),
    4: spot(96, 706),
    5: spot(470, 646),
    6: spot(206, 672),
    7: spot(736, 532),
    8: spot(84, 360),
    9: spot(920, 560),
    10: { at: spot(866, 676), size: [110, 90], painted: true },
    11: spot(556, 552),
    12: spot(780, 590),
  },
});
