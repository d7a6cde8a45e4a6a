import { actor, findScene, spot } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20874,
  level,
  texts,
  scenery: [actor('keeper', spot(500, 700), { scale: 0.84 })],
  finds: {
    1: spot(220, 396),
    2: spot(310, 236),
    3: spot(700, 240),
    4: spot(790, 236),
    5: { at: spot(730, 400), hidden: true },
    6: spot(330, 400),
    7: spot(250, 660),
    8: spot(680, 660),
    9: { at: spot(120, 660), hidden: true },
    10: spot(390, 670),
    11: spot(800, 660),
    12: { at: spot(220, 130), size: [130, 130] },
  },
  things: { baoguo1: { picture: 'parcel', at: spot(730, 396) }, baoguo2: { picture: 'parcel', at: spot(120, 660) } },
});
