import { grid, heartScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default heartScene({
  id: -23294,
  level,
  texts,
  frame: 'own',
  size: [98, 110],
  plates: false,
  spots: grid(
    [
      [1, 2, 3, 4, 5, 6, 7],
      [8, 9, 10, 11, 12, 13, 14],
    ],
    [104, 232],
    128,
  ),
});
