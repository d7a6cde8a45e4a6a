import { actor, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -23453,
  level,
  texts,
  places: {
    26: [206, 676, 2],
    27: [268, 682, 2],
    40: [454, 640, 2],
    32: [600, 688, 2],
    34: [664, 686, 2],
    35: [540, 672, 2],
    38: [500, 232, 2],
    39: [790, 690, 2],
  },
  owners: {
    node_1: { figure: 'nuo', at: [232, 640], scale: 0.7, wears: [24, 25, 28] },
    node_2: { figure: 'hao', at: [404, 650], scale: 0.7, wears: [29, 30, 31] },
    node_3: { figure: 'shi', at: [592, 650], scale: 0.7, wears: [33, 36] },
    node_4: { figure: 'an', at: [770, 640], scale: 0.7, wears: [37, 41] },
  },
  scenery: [
    sprite('shadow=40b', { at: spot(500, 250), active: false, z: 0 }),
    sprite('white=15', { at: spot(500, 500), z: 0 }),
    actor('ghost', spot(500, 560), { scale: 0.66, active: false, z: 0 }),
  ],
  front: [sprite('flash=41b', { at: spot(500, 330), active: false, z: 9 })],
});
