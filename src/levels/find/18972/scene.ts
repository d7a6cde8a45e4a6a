/*
 * Builds a street scene in which one table, DRIVERS, places each driver's picture, the area a
 * finger meets and the ticket that can appear there, so one changed row moves all three. Find 5
 * has no row: its area, the lip target and the first blown picture share LIP instead, and its
 * ticket is placed by hand. Entries marked inactive are absent at the start and wait to be shown
 * under the name they carry here.
 */
import {
  actor,
  findScene,
  lastScene,
  node,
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
  3: [930, 300, 0.9, 150, 170],
  2: [236, 330, 1, 100, 130],
  8: [724, 486, 0.84, 90, 130],
  7: [792, 488, 1, 100, 66],
  9: [486, 702, 0.66, 180, 120],
  10: [62, 712, 0.76, 110, 150],
  1: [602, 590, 1.5, 160, 230],
  4: [930, 700, 0.58, 160, 130],
  11: [764, 706, 0.66, 150, 110],
  6: [920, 520, 0.86, 150, 180],
  12: [254, 706, 0.72, 170, 150],
};

/** Where the officer has been drinking. */
const LIP = spot(458, 360);
/** Those whose picture in the row below leaves out ropes and strings. */
const WHOLE: Record<string, string> = { 3: 'swing', 7: 'lace', 8: 'balloonist' };

/**
 * Number-like keys come out of Object.entries in ascending order, so the sort by y is what puts
 * driver 3 (y 300) at the back and driver 10 (y 712) in front. The table's y is the feet, while a
 * find is centred: driver 1 gets 590 - 230 / 2 = 475. The news and the cover repeat place and
 * scale of drivers 11 and 12 and must move with those rows.
 */
export default findScene({
  id: -18972,
  level,
  texts,
  scenery: [
    standing('slide', spot(0, 0)),
    ...Object.entries(DRIVERS)
      .sort(([, [, a]], [, [, b]]) => a - b)
      .map(([id, [x, y, scale]]) => standing(`${WHOLE[id] ?? id}=driver${id}`, spot(x, y), { scale })),
    node('lip', { at: LIP, size: [80, 60] }),
  ],
  innocent: [
    actor('officer', spot(346, 618), { scale: 1.73 }),
    standing('milk', spot(640, 126), { scale: 0.74 }),
    standing('passenger', spot(70, 480), { scale: 0.56 }),
    standing('soy', spot(80, 184), { scale: 0.7 }),
  ],
  finds: {
    5: { at: LIP, size: [110, 80], hidden: true, painted: true },
    ...Object.fromEntries(
      Object.entries(DRIVERS).map(([id, [x, y, , width, height]]) => [
        id,
        painted(spot(x, y - height / 2), [width, height]),
      ]),
    ),
  },
  things: {
    unripe: { picture: 'unripe', at: spot(126, 531) },
    balloon: { picture: 'balloon', at: spot(790, 238), ownOrigin: true },
    news: { picture: 'news', at: spot(764, 706), ownOrigin: true, scale: 0.66 },
    cover: { picture: 'cover', at: spot(254, 706), ownOrigin: true, scale: 0.72 },
  },
  front: [
    standing('blown', LIP, { active: false }),
    standing('blown=blown1', spot(520, 400), { active: false, scale: 0.8 }),
    standing('snored=blown12', spot(248, 600), { active: false, scale: 0.8 }),
    sprite('ticket=ticket5', { at: spot(330, 480), active: false }),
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
      // He has paid, too.
      standing('ticket=fined', screenSpot(716, 1150), { scale: 1.1 }),
    ),
  ],
});
