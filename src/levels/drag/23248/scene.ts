import { grid, lastPicture, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -23248,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 330] })],
  frame: 'nobody',
  size: [108, 122],
  clues: [0, -62],
  plates: false,
  over: [lastPicture('ghost', 60)],
  spots: grid(
    [
      [1, 2, 4, 5],
      [6, 7, 8, 9],
      [10, 11, 12, 13],
      [14, 3, 15],
    ],
    [182, 170],
    276,
  ),
});
