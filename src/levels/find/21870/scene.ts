import { findScene, spot } from '../../../common/findScene.ts';
import Level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21870,
  type: Level,
  texts,
  finds: {
    3: { at: spot(330, 470), size: [141, 105] },
    4: { at: spot(470, 520), size: [85, 106] },
    5: { at: spot(540, 385), size: [73, 70] },
    6: { at: spot(625, 388), size: [58, 62] },
    7: { at: spot(800, 158), size: [95, 70] },
    8: { at: spot(470, 236), size: [70, 90] },
    9: { at: spot(560, 660), size: [117, 129] },
    10: { at: spot(690, 200), size: [139, 101] },
    11: { at: spot(300, 640), size: [71, 41] },
    12: { at: spot(150, 430), size: [50, 72], angle: 70 },
    13: { at: spot(650, 500), size: [56, 60] },
    14: { at: spot(826, 420), size: [75, 63] },
  },
  things: { '101_touchShowNode': { picture: 'curtain', at: spot(480, 205), size: [131, 226] } },
});
