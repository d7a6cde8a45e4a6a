import { grid, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default stripScene({
  id: -23181,
  level,
  texts,
  frame: 'nobody',
  size: [140, 158],
  plates: false,
  front: [sprite('elephant=elephant', { at: [-262, -262] })],
  board: [sprite('wall=wall'), sprite('way=way')],
  spots: grid(
    [
      [3, 1, 2, 4],
      [8, 7, 6, 5],
      [9, 10, 11, 12],
      [14, 13],
    ],
    [180, 170],
    254,
  ),
});
