import { grid, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -23471,
  level,
  texts,
  board: [sprite('wall=wall')],
  frame: 'nobody',
  size: [112, 126],
  sizes: { 35: [150, 169] },
  clues: [0, -58],
  plates: false,
  start: -80,
  spots: grid([[35], [1, 2, 3, 4], [5, 6, 7, 8], [9, 10, 11, 12], [13, 14, 15]], [156, 170], 330),
});
