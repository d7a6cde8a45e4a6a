import { placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const six = (from: number) => [0, 1, 2, 3, 4, 5].map((i) => from + i);

export default placeScene({
  id: -23455,
  level,
  texts,
  front: [sprite('slips=leave', { at: spot(304, 668), z: 9, active: false })],
  owners: {
    node_1: { figure: 'boss', at: [268, 692], scale: 0.86, wears: six(38) },
    node_2: { figure: 'grandpa', at: [500, 692], scale: 0.86, wears: six(44) },
    node_3: { figure: 'hao', at: [734, 692], scale: 0.86, wears: six(50) },
  },
});
