import { grid, lastPicture, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const ROOMS = grid(
  [
    [11, 9, 16],
    [1, 4, 5],
    [2, 10, 8],
    [6, 3, 7],
  ],
  [244, 172],
  258,
);

export default stripScene({
  id: -22269,
  level,
  texts,
  over: [lastPicture('trainee')],
  frame: 'nobody',
  size: [114, 128],
  plates: false,
  clues: [50, -6],
  cluesGo: true,
  spots: Object.fromEntries(Object.entries(ROOMS).map(([id, [x, y]]) => [id, [x - 50, y - 14]])),
});
