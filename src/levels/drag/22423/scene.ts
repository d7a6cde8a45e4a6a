/*
 * Sets out the ballroom for the level's two waves. Each dancer has a home spot from SPOTS and
 * starts in the place of another couple of the same wave, so a wave can be solved without the
 * other. The darkness starts hidden, and the level shows it by name.
 */
import { actor, lastScene, type Piece, pileScene, screenSpot, sprite } from '../../../common/drag/index.ts';
import level, { groups } from './index.ts';
import { SPOTS, WAVES } from './spots.ts';
import texts from './texts.ts';

/** Tall ones and short ones. */
const SIZES = [1.32, 1.2, 1.42, 1.26, 1.36];
/** Everybody holds the hand of somebody who belongs elsewhere: the left ones are two couples on, the right ones four. */
const floor = (id: number, side: -1 | 1): Piece => {
  const wave = WAVES.find((couples) => couples.includes(id)) ?? [];
  const i = wave.indexOf(id);
  const [x, y] = SPOTS[i] ?? [0, 0];
  // Couple 24 has index 0, so 24l starts in 26l and 24r in 28r. Shifts of 2 and 4 in a wave of six
  // keep partners apart. A lower y gives a higher z: -122 becomes 522, in front of 312 with 88.
  return {
    at: [x + side * 66, y],
    in: `${wave[(i + (side < 0 ? 2 : 4)) % wave.length]}${side < 0 ? 'l' : 'r'}`,
    turns: true,
    scale: SIZES[(i * 2 + (side + 1) * 3) % SIZES.length],
    z: 400 - y,
  };
};

export default pileScene({
  id: -22423,
  level,
  texts,
  deals: 'open',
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
    Object.keys(groups).flatMap((id) => [
      [`${id}l`, floor(Number(id), -1)],
      [`${id}r`, floor(Number(id), 1)],
    ]),
  ),
});
