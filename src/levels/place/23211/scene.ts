import { placeScene } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23211,
  level,
  texts,
  places: { 4: [196, 664, 2], 8: [428, 684, 2] },
  owners: {
    node_1: { figure: 'princess', at: [216, 640], scale: 0.68, wears: [1, 2, 3] },
    node_2: { figure: 'maid', at: [360, 668], scale: 0.68, wears: [5, 6, 7] },
    node_3: { figure: 'nun', at: [500, 640], scale: 0.68, wears: [9, 10, 11] },
    node_4: { figure: 'suspect', at: [640, 668], scale: 0.68, wears: [12, 13, 14, 15] },
    node_5: { figure: 'constable', at: [784, 640], scale: 0.68, wears: [16, 17, 18] },
  },
});
