import { grid, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts, { HINTS } from './texts.ts';

export default stripScene({
  id: -22411,
  level,
  texts,
  frame: 'frame',
  hints: HINTS,
  strip: [27, 5, 14, 23, 10, 19, 28, 16, 25, 3, 12, 21, 30, 8],
  spots: grid([
    [14, 12, 16, 19],
    [10, 3, 5, 23],
    [8, 30, 21, 25],
    [27, 28],
  ]),
});
