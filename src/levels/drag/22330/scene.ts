import { grid, sprite, stripScene } from '../../../common/drag/index.ts';
import level, { TABLES } from './index.ts';
import texts from './texts.ts';

const seats = grid(TABLES, [180, 222], 252);

export default stripScene({
  id: -22330,
  level,
  texts,
  board: [sprite('wall=wall', { at: [0, 60] })],
  frame: 'nobody',
  size: [118, 133],
  clues: [0, -64],
  plates: false,
  spots: seats,
  front: [
    sprite('rest=rest', { at: seats[10], size: [118, 133], active: false }),
    sprite('sponge=sponge', { at: seats[10], active: false }),
    ...Object.entries(seats).map(([id, [x, y]]) =>
      sprite(`full=full${id}`, { at: [x, y - 38], ownOrigin: true, active: false }),
    ),
  ],
});
