import { actor, findScene, lastScene, screenSpot, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const standing = (picture: string, x: number, y: number, scale = 1) =>
  sprite(`${picture}=${picture}`, { at: spot(x, y), ownOrigin: true, scale });
/** Who drives where: feet, scale, and what a finger meets. The nearest come last. */
const DRIVERS: Record<number, readonly [x: number, y: number, scale: number, width: number, height: number]> = {
  3: [772, 316, 0.9, 150, 170],
  2: [276, 388, 1, 100, 130],
  8: [612, 486, 0.84, 90, 130],
  7: [692, 488, 1, 100, 66],
  9: [912, 486, 0.66, 180, 120],
  10: [226, 520, 0.8, 110, 150],
  1: [516, 560, 0.9, 120, 150],
  5: [80, 684, 0.9, 130, 110],
  4: [920, 700, 0.62, 180, 130],
  11: [594, 704, 0.8, 170, 130],
  6: [770, 700, 0.82, 140, 180],
  12: [258, 704, 0.78, 180, 160],
};

/** Those whose picture in the row below leaves out ropes and strings. */
const WHOLE: Record<string, string> = { 3: 'swing', 7: 'lace', 8: 'balloonist' };

export default findScene({
  id: -18972,
  level,
  texts,
  scenery: [
    standing('slide', 0, 0),
    standing('sandpit', 80, 690, 0.9),
    ...Object.entries(DRIVERS).map(([id, [x, y, scale]]) =>
      sprite(`${WHOLE[id] ?? id}=driver${id}`, { at: spot(x, y), ownOrigin: true, scale }),
    ),
    actor('officer', spot(380, 574), { z: 1 }),
  ],
  innocent: [standing('milk', 418, 196, 0.86), standing('passenger', 70, 500, 0.6), standing('soy', 430, 706, 0.82)],
  finds: Object.fromEntries(
    Object.entries(DRIVERS).map(([id, [x, y, , width, height]]) => [
      id,
      { at: spot(x, y - height / 2), size: [width, height], painted: true },
    ]),
  ),
  things: {
    news: { picture: 'news', at: spot(594, 704), ownOrigin: true, scale: 0.8 },
    cover: { picture: 'cover', at: spot(258, 704), ownOrigin: true, scale: 0.78 },
  },
  front: [
    ...Object.entries(DRIVERS).map(([id, [x, y]]) =>
      sprite(`ticket=ticket${id}`, { at: spot(x, y - 40), active: false }),
    ),
  ],
  above: [
    lastScene(
      'tow',
      sprite('towed=towed', { at: screenSpot(350, 1276), ownOrigin: true, scale: 1.5 }),
      sprite('rope=rope', { at: screenSpot(508, 1176), ownOrigin: true }),
      actor('marcher', screenSpot(724, 1290), { scale: 1.5 }),
    ),
  ],
});
