import { placeScene } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -22991,
  level,
  texts,
  places: {
    16: [236, 470],
    13: [196, 470, 1],
    21: [268, 468, 1],
    14: [232, 540, 1],
    20: [246, 196],
    18: [222, 652, 2],
    19: [420, 676, 2],
    37: [762, 330],
    33: [762, 326, 1],
    34: [706, 300, 1],
    35: [816, 306, 1],
    42: [762, 378, 1],
    39: [806, 640, 2],
    41: [594, 640, 2],
  },
  owners: {
    node_1: { figure: 'shou', at: [338, 690], scale: 0.8, wears: [12, 15, 17], side: [0, 500] },
    node_2: { figure: 'an', at: [668, 690], scale: 0.8, wears: [36, 38, 40], side: [500, 1000] },
  },
});
