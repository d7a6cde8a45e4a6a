import { actor, findScene, spot } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22272,
  level,
  texts,
  scenery: [],
  finds: {
    1: spot(160, 480),
    2: { at: spot(222, 330) },
    3: spot(216, 150),
    4: { at: spot(640, 180), hidden: true },
    5: { at: spot(886, 262), hidden: true },
    6: { at: spot(900, 434), hidden: true },
    7: spot(752, 434),
    8: spot(660, 586),
    9: spot(330, 680),
    10: { at: spot(336, 150), hidden: true },
    11: { at: spot(468, 184), hidden: true },
    12: spot(930, 560),
  },
  front: [actor('landlady', spot(74, 722), { scale: 0.8 }), actor('god', spot(470, 722), { scale: 0.84 })],
  things: {
    crack: { picture: 'crack', at: spot(640, 180) },
    '13_moveShowNode': { picture: 'curtain', at: spot(400, 176) },
    '5_moveShowNode': { picture: 'bathDoor', at: spot(900, 358) },
  },
});
