import { grid, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22330,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 60] })],
  frame: 'nobody',
  size: [118, 133],
  clues: [0, -64],
  plates: false,
  spots: grid(
    [
      [10, 11, 6, 1],
      [9, 4, 8, 7],
      [2, 5, 3, 16],
    ],
    [180, 222],
    252,
  ),
});
