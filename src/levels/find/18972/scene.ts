import {
  actor,
  findScene,
  lastScene,
  painted,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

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
    standing('slide', spot(0, 0)),
    standing('sandpit', spot(80, 690), { scale: 0.9 }),
    ...Object.entries(DRIVERS).map(([id, [x, y, scale]]) =>
      standing(`${WHOLE[id] ?? id}=driver${id}`, spot(x, y), { scale }),
    ),
    actor('officer', spot(380, 574), { z: 1 }),
  ],
  innocent: [
    standing('milk', spot(418, 196), { scale: 0.86 }),
    standing('passenger', spot(70, 500), { scale: 0.6 }),
    standing('soy', spot(430, 706), { scale: 0.82 }),
  ],
  finds: Object.fromEntries(
    Object.entries(DRIVERS).map(([id, [x, y, , width, height]]) => [
      id,
      painted(spot(x, y - height / 2), [width, height]),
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
      standing('towed', screenSpot(350, 1276), { scale: 1.5 }),
      standing('rope', screenSpot(508, 1176)),
      actor('marcher', screenSpot(724, 1290), { scale: 1.5 }),
    ),
  ],
});
