import { closeUp, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23167,
  level,
  texts,
  places: {
    35: [218, 638, 2],
    45: [452, 668, 2],
    38: [274, 684, 3],
    44: [776, 612, 0],
    53: [548, 668, 2],
    42: [704, 690, 3],
  },
  owners: {
    node_1: { figure: 'dad', at: [356, 690], wears: [34, 36, 37, 40, 49] },
    node_2: { figure: 'girl', at: [634, 690], wears: [41, 43, 48, 50, 51], bubble: 370 },
  },
  front: [sprite('wish=wish', { at: spot(488, 262), z: 9, active: false })],
  above: [closeUp('big1', sprite('photo1=screen1')), closeUp('big2', sprite('photo2=screen2'))],
});
