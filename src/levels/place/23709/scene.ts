import { node, placeScene, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23709,
  level,
  texts,
  places: {
    18: [216, 150, 1],
    14: [308, 430, 1],
    19: [380, 430, 1],
    15: [448, 430, 1],
    16: [196, 430, 1],
    20: [452, 318, 1],
    22: [250, 430, 1],
    23: [440, 560, 1],
    24: [320, 684, 3],
    7: [596, 330, 1],
    1: [776, 470, 0],
    3: [600, 470, 0],
    2: [700, 668, 3],
    4: [536, 400, 1],
    5: [580, 690, 3],
    8: [700, 330, 1],
    10: [740, 216, 1],
    11: [800, 664, 3],
  },
  owners: {
    node_1: { figure: 'baba', at: [240, 668], scale: 0.58, wears: [17] },
    node_2: { figure: 'nver', at: [392, 672], scale: 0.58, wears: [21] },
    node_3: { figure: 'baba2', at: [640, 660], scale: 0.58, wears: [12] },
    node_4: { figure: 'nver2', at: [752, 672], scale: 0.58, wears: [6] },
  },
  scenery: [
    node('left', { at: spot(250, 390), size: [498, 780] }),
    node('right', { at: spot(750, 390), size: [498, 780] }),
  ],
});
