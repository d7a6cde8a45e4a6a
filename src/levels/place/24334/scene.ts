import { placeScene } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24334,
  level,
  texts,
  places: {
    46: [252, 186, 1],
    43: [252, 258, 2],
    41: [430, 330, 0],
    53: [214, 520, 0],
    51: [432, 590, 1],
    48: [208, 438, 2],
    52: [408, 470, 2],
    36: [214, 674, 3],
    49: [602, 160, 1],
    42: [768, 168, 1],
    37: [776, 640, 0],
    50: [588, 590, 1],
    44: [572, 524, 2],
    39: [632, 530, 2],
    34: [796, 484, 2],
    35: [586, 346, 1],
  },
  owners: {
    north: { at: [316, 690], scale: 0.72, wears: [38, 47], side: [0, 499] },
    south: { at: [696, 690], scale: 0.72, wears: [40, 45], side: [501, 1000] },
  },
});
