import { placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -22992,
  level,
  texts,
  places: {
    29: [300, 694, 0],
    31: [448, 548],
    33: [518, 512],
    41: [206, 660, 2],
    35: [206, 628, 3],
    42: [700, 694, 0],
    39: [790, 650, 0],
    43: [586, 546],
  },
  owners: {
    node_1: { figure: 'ke', at: [310, 690], wears: [28, 30, 34, 37] },
    node_2: { figure: 'li', at: [700, 690], wears: [32, 36, 38, 40, 44, 45] },
  },
  scenery: [sprite('shoes=16', { at: spot(206, 684), z: 2 })],
  front: [
    sprite('rings=15', { at: spot(206, 640), z: 4, active: false }),
    sprite('plug=plug', { at: spot(505, 664), z: 3 }),
  ],
});
