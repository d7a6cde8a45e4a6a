/*
 * Lays out the waiting room and, under `above`, the screen that ends the level. Drawings are asked
 * for by the key under which the pictures are exported, while `doorway` and `exit` are bare areas
 * with a size. Finds 3, 7, 11 and 12 are marked hidden, and each has a movable thing on or beside
 * it: jar, visor, roller and weed.
 */
import {
  actor,
  findScene,
  lastScene,
  node,
  painted,
  screenSpot,
  spot,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * For the four on the back benches. The roller has its own 0.74 further down, which does not
 * follow a change here.
 */
const behind = { scale: 0.74 };

/**
 * Some spots are written more than once and must stay equal: 628, 638 for the jar and find 3; 240,
 * 559 for helmet, visor and find 7; 92, 410 for tank, weed and find 12.
 */
export default findScene({
  id: -18783,
  level,
  texts,
  mark: [250, 320],
  scenery: [
    standing('door', spot(0, 0)),
    standing('tank', spot(92, 410)),
    actor('dumplings', spot(234, 556), behind),
    actor('fishMan', spot(328, 556), behind),
    actor('pillowGirl', spot(672, 556), behind),
    actor('rabbit', spot(768, 556), behind),
    standing('seat=seatLeft', spot(252, 790)),
    standing('seat2=seatRight', spot(748, 790)),
    actor('biker', spot(232, 786), { scale: 0.82 }),
    standing('helmet', spot(240, 559), { scale: 0.82 }),
    actor('mei', spot(768, 786), { scale: 0.82 }),
    standing('table', spot(516, 668)),
  ],
  innocent: [
    thing('tooth', spot(270, 190)),
    actor('kid', spot(520, 672), { scale: 0.86 }),
    standing('teeth', spot(408, 638)),
    node('doorway', { at: spot(500, 226), size: [240, 300] }),
    node('exit', { at: spot(944, 200), size: [112, 250] }),
  ],
  finds: {
    1: painted(spot(374, 384), [66, 90]),
    2: spot(234, 424),
    3: { at: spot(628, 638), size: [80, 110], hidden: true, painted: true },
    4: spot(768, 340),
    5: painted(spot(672, 384), [70, 60]),
    6: painted(spot(346, 548), [96, 84]),
    7: { at: spot(240, 559), size: [140, 140], hidden: true, painted: true },
    8: painted(spot(756, 622), [180, 180]),
    9: painted(spot(810, 392), [70, 80]),
    10: painted(spot(672, 466), [100, 80]),
    11: { at: spot(850, 560), size: [120, 200], hidden: true, painted: true },
    12: { at: spot(92, 410), size: [170, 150], hidden: true, painted: true },
  },
  things: {
    jar: { picture: '3', at: spot(628, 638) },
    visor: { picture: 'visor', at: spot(240, 559), ownOrigin: true, scale: 0.82 },
    roller: { picture: 'roller', at: spot(930, 610), ownOrigin: true, scale: 0.74 },
    weed: { picture: 'weed', at: spot(92, 410), ownOrigin: true },
  },
  above: [
    lastScene(
      'practice',
      standing('chair', screenSpot(340, 1130)),
      actor('dentist', screenSpot(340, 1130), { scale: 1.2, by: 'lap' }),
      standing('swollen', screenSpot(341, 936), { scale: 1.16 }),
      standing('step', screenSpot(714, 1226)),
      actor('nextOne', screenSpot(714, 1222), { scale: 1.35 }),
    ),
  ],
});
