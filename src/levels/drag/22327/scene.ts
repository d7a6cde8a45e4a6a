import { grid, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -22327,
  level,
  texts,
  start: -80,
  frame: 'nobody',
  size: [112, 126],
  clues: [0, -104],
  cluesGo: true,
  plates: false,
  over: [sprite('awake=awake', { at: [-40, 110], scale: 0.2, active: false })],
  spots: grid(
    [
      [1, 2, 3, 11],
      [4, 5, 6, 7],
      [8, 12, 9, 10],
      [13, 14, 15, 16],
    ],
    [184, 206],
    302,
  ),
});
