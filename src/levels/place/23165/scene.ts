import { actor, placeScene, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23165,
  level,
  texts,
  owners: {
    node_1: { figure: 'old', at: [226, 700], scale: 0.84, wears: [1, 2, 3, 4, 5] },
    node_2: { figure: 'beard', at: [408, 700], scale: 0.84, wears: [6, 7, 8, 9, 10] },
    node_3: { figure: 'boxer', at: [594, 700], scale: 0.84, wears: [11, 12, 13, 14] },
    node_4: { figure: 'girl', at: [772, 700], scale: 0.84, wears: [15, 16, 17, 18] },
  },
  front: [actor('courier=coat', spot(500, 800), { z: 5, scale: 0.9, active: false })],
});
