import { grid, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22951,
  level,
  texts,
  frame: 'frame',
  size: [132, 149],
  clues: [0, -88],
  plates: false,
  front: [sprite('heart=heart', { at: [252, -158], active: false })],
  spots: grid(
    [
      [4, 13, 12, 11, 10],
      [9, 8, 7, 6, 5],
      [14, 3, 2, 1, 15],
    ],
    [147, 222],
    220,
  ),
});
