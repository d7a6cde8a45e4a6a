import { placeScene } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -22329,
  level,
  texts,
  places: {
    41: [262, 556],
    53: [212, 482, 1],
    55: [264, 476, 1],
    58: [314, 474, 1],
    50: [222, 652, 2],
    49: [222, 582, 2],
    54: [232, 300],
    60: [330, 672, 2],
    45: [424, 692, 2],
    51: [764, 562],
    56: [764, 452, 1],
    42: [728, 504, 2],
    43: [802, 504, 2],
    52: [522, 568],
    47: [522, 472, 1],
    46: [640, 690, 2],
    57: [764, 672, 2],
  },
  owners: {
    node_1: { figure: 'man', at: [402, 668], scale: 0.8, side: [0, 498] },
    node_2: { figure: 'woman', at: [640, 668], scale: 0.8, side: [502, 1000] },
  },
});
