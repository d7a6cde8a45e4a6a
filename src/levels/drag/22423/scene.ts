import { actor, lastScene, type Piece, pileScene, screenSpot, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import spots from './spots.ts';
import texts from './texts.ts';

/** Everybody holds the hand of somebody who belongs elsewhere: the left ones are five couples on, the right ones seven. */
const stranger = (i: number, side: -1 | 1): string => `${24 + ((i + (side < 0 ? 5 : 7)) % 12)}${side < 0 ? 'l' : 'r'}`;
/** Tall ones and short ones. */
const SIZES = [1, 0.9, 1.1, 0.95, 1.06];
const floor = (i: number, side: -1 | 1): Piece => {
  const [x, y] = spots[i] ?? [0, 0];
  return {
    at: [x + side * 50, y],
    in: stranger(i, side),
    turns: true,
    scale: SIZES[(i * 2 + (side + 1) * 3) % SIZES.length],
    z: 400 - y,
  };
};

export default pileScene({
  id: -22423,
  level,
  texts,
  outlines: true,
  alive: true,
  innocent: [sprite('mop=mop', { at: [-90, -452], ownOrigin: true, scale: 0.85 })],
  front: [
    actor('lurks', [186, -664], { scale: 1.06 }),
    sprite('dark=dark', { size: [1000, 1750], active: false, z: 15 }),
  ],
  above: [
    lastScene(
      'after',
      actor('left', screenSpot(668, 1270), { scale: 1.5 }),
      sprite('partner=partner', { at: screenSpot(486, 1456), ownOrigin: true, scale: 1.7 }),
      actor('kisses', screenSpot(290, 1390), { scale: 1.7 }),
      actor('zhongLi=switches', screenSpot(690, 1560), { scale: 1.15 }),
    ),
  ],
  pieces: Object.fromEntries(
    Object.values(level.groups).flatMap(([left = '', right = ''], i) => [
      [left, floor(i, -1)],
      [right, floor(i, 1)],
    ]),
  ),
});
