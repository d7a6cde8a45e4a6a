/*
 * Describes six pages and a last picture as plain data, then passes the finished scene through
 * withCards for export. Each page lists its piece ids under wears, or under places when a piece
 * has a spot of its own, and no id turns up on two pages. Titles come from boardOf, so the wording
 * is kept outside this layout.
 */
import {
  actor,
  finished,
  lastScene,
  pagedScene,
  screenSpot,
  spot,
  standing,
  thing,
  withCards,
} from '../../../common/place/index.ts';
import level, { boardOf } from './index.ts';
import texts from './texts.ts';

/**
 * A page's position is written out by hand in boardOf(n) and finished(n), so moving a page means
 * renumbering both calls. Page 0 alone has a second finished entry, '0next'.
 */
const scene = pagedScene({
  id: -22636,
  level,
  texts,
  pages: [
    {
      title: boardOf(0),
      wears: [11, 12, 10, 9],
      at: [490, 694],
      scale: 1.16,
      innocent: [thing('clock', spot(640, 452), [100, 100])],
      front: [finished(0), finished('0next', 'counted')],
    },
    {
      title: boardOf(1),
      wears: [19, 20, 21],
      at: [560, 700],
      scale: 1.16,
      places: { 22: { at: [560, 400, 3], as: 'booth' } },
      front: [finished(1)],
    },
    {
      title: boardOf(2),
      // The crate rides on his hat.
      wears: [31, 30, 32],
      at: [520, 700],
      scale: 0.84,
      places: { 33: [690, 640, 2], 34: [520, 276, 3] },
      front: [finished(2)],
    },
    {
      title: boardOf(3),
      wears: [43, 47, 44, 46],
      at: [600, 690],
      places: { 45: [484, 660, 2], 48: [706, 600, 2] },
      innocent: [thing('cat', spot(706, 552), [100, 100])],
      front: [finished(3)],
    },
    {
      title: boardOf(4),
      wears: [59, 61, 62, 58],
      places: { 60: [500, 560, 3], 63: [318, 560, 2] },
      innocent: [thing('geese', spot(710, 620), [220, 100])],
      front: [finished(4)],
    },
    { title: boardOf(5), wears: [72, 73, 70, 71], at: [560, 690], scale: 0.92, front: [finished(5)] },
  ],
  above: [
    lastScene(
      'meet',
      actor('master', screenSpot(290, 1260), { scale: 1.15 }),
      actor('driver', screenSpot(710, 1260), { scale: 1.15 }),
      standing('masterHats', screenSpot(282, 828)),
      standing('driverHats', screenSpot(702, 828)),
      standing('table', screenSpot(500, 1270)),
    ),
  ],
});

export default withCards(scene);
