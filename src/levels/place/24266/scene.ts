import { actor, node, placeScene, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24266,
  level,
  texts,
  places: { 6: [196, 664, 3], 16: [822, 560, 3], 21: { at: [500, 214, 0], as: 'holed', was: 'whole' } },
  owners: {
    node_1: { figure: 'nv1', at: [262, 690], scale: 0.84, wears: [1, 2, 3, 4, 5], bubble: 380 },
    node_2: { figure: 'nv2', at: [498, 690], scale: 0.84, wears: [7, 8, 9, 10, 11, 12, 13] },
    node_3: { figure: 'nv3', at: [728, 690], scale: 0.84, wears: [14, 15, 17, 18, 19, 20] },
  },
  front: [
    node('curtain', { at: spot(500, 214), size: [330, 240] }),
    actor('cutting=jiandao', spot(560, 260), { z: 6, active: false }),
    actor('dad', spot(612, 660), { scale: 0.95, z: 0, active: false }),
  ],
});
