import { grid, heartScene, lastScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default heartScene({
  id: -24009,
  level,
  texts,
  frame: 'nobodies',
  size: [110, 124],
  clues: [0, -70],
  plates: false,
  twins: [
    [4, 5],
    [8, 9],
  ],
  front: [sprite('closed=closed', { at: [0, 20], active: false })],
  above: [lastScene('openForAll')],
  spots: grid(
    [
      [1, 2, 3, 4],
      [5, 6, 7, 8],
      [9, 12, 10, 11],
    ],
    [180, 172],
    188,
  ),
});
