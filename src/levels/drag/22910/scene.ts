import { grid, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22910,
  level,
  texts,
  frame: 'frame',
  size: [80, 90],
  plates: false,
  // Read and gone.
  clues: [244, 10],
  cluesGo: true,
  over: [sprite('hers=hers', { at: [0, -180], active: false })],
  spots: Object.fromEntries(
    Object.entries(
      grid(
        [
          [1, 8],
          [2, 9],
          [3, 10],
          [4, 11],
          [5, 12],
          [6, 13],
          [7, 14],
        ],
        [318, 91],
        256,
      ),
    ).map(([id, [x, y]]) => [id, [x - 106, y]]),
  ),
});
