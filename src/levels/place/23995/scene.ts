import {
  actor,
  lastScene,
  type PageParts,
  pagedScene,
  screenSpot,
  spot,
  standing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** We hang opposite, in the sixth frame: between us and the portrait stands whoever does not know it. */
const page = (i: number, sitter: string, wears: readonly number[], places: PageParts['places'] = {}): PageParts => ({
  wears,
  places,
  at: [i % 2 ? 660 : 340, 536],
  scale: 0.88,
  innocent: [standing(`rubber=rubber${i}`, spot(i % 2 ? 800 : 210, 706), { z: 5 })],
  front: [
    actor(sitter, spot(i % 2 ? 310 : 690, 860), { scale: 1.2, z: 3 }),
    standing(`gilt=gilt${i}`, spot(500, 390), { z: 4 }),
  ],
});

export default pagedScene({
  id: -23995,
  level,
  texts,
  pages: [
    page(0, 'fang', [23, 24, 25]),
    page(1, 'hao', [26, 27, 28]),
    page(2, 'he', [29, 30, 31, 32]),
    page(3, 'duan', [33, 34], { 35: [560, 690, 2] }),
    page(4, 'ye', [36, 37]),
  ],
  above: [
    lastScene(
      'opening',
      actor('heLast', screenSpot(500, 1290), { scale: 0.94 }),
      actor('fangLast', screenSpot(232, 1300), { scale: 0.94 }),
      actor('yeLast', screenSpot(770, 1300), { scale: 0.94 }),
      actor('haoLast', screenSpot(352, 1440), { scale: 1 }),
      actor('duanLast', screenSpot(654, 1440), { scale: 1 }),
      actor('guo', screenSpot(500, 1420), { scale: 0.92 }),
      standing('giltLast=edge', screenSpot(500, 882)),
    ),
  ],
});
