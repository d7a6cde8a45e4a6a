import { sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const SIDE = 256;

export default stripScene({
  id: -22219,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 452] })],
  frame: 'nobody',
  size: [116, 131],
  sizes: { 18: [176, 198] },
  clues: [0, -68],
  plates: false,
  spots: {
    1: [-200, 262],
    2: [0, 268],
    3: [200, 262],
    4: [-SIDE, 98],
    5: [SIDE, 98],
    6: [-SIDE, -66],
    7: [SIDE, -66],
    8: [-200, -230],
    9: [0, -238],
    10: [200, -230],
    18: [0, 22],
  },
});
