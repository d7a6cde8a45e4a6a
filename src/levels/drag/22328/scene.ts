import { grid, lastPicture, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22328,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 330] })],
  over: [lastPicture('eleventh')],
  frame: 'own',
  size: [102, 115],
  plates: false,
  spots: Object.fromEntries(
    Object.entries(
      grid(
        [
          [1, 2, 3, 4],
          [5, 6, 7, 8],
          [11, 9, 10],
        ],
        [184, 218],
        226,
      ),
    ).map(([id, [x, y]]) => [id, [x + 34, y - 40]]),
  ),
});
