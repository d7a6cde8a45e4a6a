import { actor, type Piece, pileScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Four couples in each of three rows. */
const floor = (i: number, side: -1 | 1): Piece => ({
  at: [((i % 4) - 1.5) * 184 + side * 38, 268 - Math.floor(i / 4) * 166],
  turns: true,
  z: i,
});

export default pileScene({
  id: -22423,
  level,
  texts,
  outlines: true,
  alive: true,
  rows: 3,
  front: [
    actor('zhongLi', [0, -462], { scale: 0.62, active: false }),
    sprite('dark=dark', { size: [1000, 1750], active: false, z: 15 }),
  ],
  pieces: Object.fromEntries(
    Object.values(level.groups).flatMap(([left = '', right = ''], i) => [
      [left, floor(i, -1)],
      [right, floor(i, 1)],
    ]),
  ),
});
