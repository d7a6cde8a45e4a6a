import type { SpeakerName } from '../../../common/contract.ts';
import {
  actor,
  bubbleOf,
  lastScene,
  type PageParts,
  type Place,
  pagedScene,
  screenSpot,
  spot,
  standing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Of each portrait he has sketched one more thing; the rest is to be seen on who stands there, or pinned to the wall. */
const SKETCHED = [23, 28, 30, 33, 36];
/** We hang opposite, in the sixth frame: between us and the portrait stands whoever does not know it. */
const page = (i: number, sitter: string, name: SpeakerName, ...glued: readonly number[]): PageParts => {
  const x = i % 2 ? 660 : 340;
  return {
    wears: [],
    at: [x, 366],
    places: Object.fromEntries(
      glued.map((id, k): [string, Place] => [
        `${id}`,
        {
          at: [x, 366, 2 + k],
          as: `on${id}`,
          ...(SKETCHED.includes(id) && { was: `off${id}` }),
        },
      ]),
    ),
    innocent: [standing(`rubber=rubber${i}`, spot(i % 2 ? 800 : 210, 706), { z: 9 })],
    front: [
      actor(sitter, spot(i % 2 ? 310 : 690, 860), { scale: 1.2, z: 7 }),
      standing(`gilt=gilt${i}`, spot(500, 390), { z: 8 }),
      // Who is meant speaks, and not the drawing that has to be finished.
      bubbleOf(name, spot(i % 2 ? 330 : 670, 640), { under: true, name: `says${i}` }),
    ],
  };
};

export default pagedScene({
  id: -23995,
  level,
  texts,
  pages: [
    page(0, 'fang', '方冬梅', 25, 23, 24),
    page(1, 'hao', '郝尚良', 26, 27, 28),
    page(2, 'he', '何曼仪', 29, 30, 31, 32),
    page(3, 'duan', '段安', 33, 34, 35),
    page(4, 'ye', '程爷爷', 36, 37),
  ],
  above: [
    lastScene(
      'opening',
      actor('heLast', screenSpot(790, 1260), { scale: 0.9 }),
      actor('yeLast', screenSpot(226, 1400), { scale: 0.9 }),
      actor('haoLast', screenSpot(356, 1440), { scale: 0.9 }),
      actor('fangLast', screenSpot(640, 1480), { scale: 1.6 }),
      standing('lens', screenSpot(592, 1148), { scale: 1.5, angle: -4 }),
      actor('guo', screenSpot(486, 1390), { scale: 0.86 }),
      standing('giltLast=edge', screenSpot(500, 882)),
    ),
  ],
});
