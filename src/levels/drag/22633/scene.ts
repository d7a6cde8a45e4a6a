import { sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const [OUT, IN, UP, LOW] = [276, 92, 262, 88];

export default stripScene({
  id: -22633,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 300] }), sprite('ring=ring')],
  frame: 'nobody',
  front: [sprite('tenner=tenner', { at: [36 - OUT, UP - 36] })],
  clues: [-44, 44],
  cluesGo: true,
  spots: {
    21: [-OUT, UP],
    1: [-IN, UP],
    2: [IN, UP],
    3: [OUT, UP],
    4: [OUT, LOW],
    5: [OUT, -LOW],
    6: [OUT, -UP],
    7: [IN, -UP],
    8: [-IN, -UP],
    9: [-OUT, -UP],
    10: [-OUT, -LOW],
    11: [-OUT, LOW],
  },
});
