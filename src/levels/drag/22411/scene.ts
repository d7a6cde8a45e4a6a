import { grid, node, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts, { HINTS } from './texts.ts';

const SPOTS = grid([
  [14, 12, 16, 19],
  [10, 3, 5, 23],
  [8, 30, 21, 25],
  [27, 28],
]);

export default stripScene({
  id: -22411,
  level,
  texts,
  frame: 'frame',
  front: [
    node(
      'tags',
      { active: false },
      ...Object.entries(SPOTS).map(([id, [x, y]]) =>
        sprite(`tag=tag${id}`, { at: [x + 48, y - 42], angle: (Number(id) % 5) * 6 - 12 }),
      ),
    ),
  ],
  hints: HINTS,
  strip: [27, 5, 14, 23, 10, 19, 28, 16, 25, 3, 12, 21, 30, 8],
  spots: SPOTS,
});
