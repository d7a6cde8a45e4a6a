import { grid, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -23253,
  level,
  texts,
  board: [sprite('wall=wall'), sprite('petals=petals')],
  frame: 'nobody',
  size: [134, 151],
  clues: [0, 0],
  front: [
    sprite('high=high', { at: [-180, 268] }),
    sprite('bouquet=bouquet', { at: [0, 410] }),
    sprite('hearts=hearts', { at: [200, -24], active: false }),
  ],
  plates: false,
  start: -110,
  spots: grid(
    [
      [19, 29, 1, 2],
      [6, 5, 4, 3],
      [7, 8, 9, 10],
      [14, 13, 12, 11],
    ],
    [180, 232],
    346,
  ),
});
