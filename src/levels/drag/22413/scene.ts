import { grid, lastPicture, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts, { HINTS } from './texts.ts';

const SPOTS = grid(
  [
    [1, 2, 3],
    [4, 42, 5],
    [6, 7, 8],
    [9, 10, 11],
    [12, 13],
  ],
  [226, 206],
  418,
);

export default stripScene({
  id: -22413,
  level,
  texts,
  over: [lastPicture('gift')],
  frame: 'frame',
  hints: HINTS,
  start: -160,
  spots: SPOTS,
  links: Object.fromEntries(
    Object.entries(SPOTS).map(([id, [x, y]]) => [id, { at: [x - 82, y - 18], picture: 'red' }]),
  ),
});
