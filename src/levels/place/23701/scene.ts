import {
  actor,
  lastScene,
  pagedScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level, { waits } from './index.ts';
import texts from './texts.ts';

/** He lights up whoever has stepped down. */
const GUARD = spot(282, 694);
const PAGES = [
  { title: '兵马俑\n保安：这会儿赶得上吗', wears: [50, 51, 52], innocent: [thing('label', spot(208, 650), { z: 3 })] },
  { title: '仕女\n保安：怎么喘成这样', wears: [53, 54, 55] },
  {
    title: '说唱俑\n保安：今晚嗓子行吗',
    wears: [56, 57, 58],
    innocent: [thing('donations', spot(680, 650), { z: 3 })],
  },
  { title: '青铜面具\n保安：给签个名吧', wears: [59, 60, 61] },
  { title: '侍女\n保安：楼上都锁了吗', wears: [62, 63, 64] },
  { title: '瓷娃娃\n保安：作业写完没', wears: [65, 66, 67], scale: 1.24 },
  {
    title: '石狮子\n保安：打过针没有',
    wears: [68, 69, 70, 71],
    scale: 1.3,
    innocent: [standing('otherLion', spot(706, 690), { z: 3 })],
  },
];

export default pagedScene({
  id: -23701,
  level,
  texts,
  pages: PAGES.map((page, here) => ({
    ...page,
    front: [
      sprite(`asks=asks${here}`, { at: GUARD, ownOrigin: true, z: 2 }),
      sprite(`salutes=salutes${here}`, { at: GUARD, ownOrigin: true, z: 2, active: false }),
    ],
    // Whoever is dressed waits under the green sign, in exactly its pose.
    scenery: PAGES.flatMap((_, i) =>
      i === here
        ? []
        : [
            sprite(`out${i}=${waits(i, here)}`, {
              at: spot(662 + i * 30, 582 + (i % 2) * 26),
              ownOrigin: true,
              active: false,
            }),
          ],
    ),
  })),
  above: [
    lastScene(
      'army',
      standing('orders', screenSpot(500, 1030)),
      sprite('gloves=gloves', { at: screenSpot(484, 990) }),
      actor('guard', screenSpot(306, 1290), { scale: 1.36 }),
      actor('warrior', screenSpot(660, 1300), { scale: 1.36 }),
    ),
  ],
});
