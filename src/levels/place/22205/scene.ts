import { actor, pagedScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The finished picture of a page. */
const done = (page: number, x: number, y: number) => actor(`done${page}`, spot(x, y), { active: false, z: 2 });
const sits = { at: [560, 668] as const, scale: 1.1 };

export default pagedScene({
  id: -22205,
  level,
  texts,
  pages: [
    {
      title: '水坑',
      ...sits,
      wears: [6, 7],
      places: { 5: [420, 650, 0], 20: [670, 664, 3], 2: [752, 600, 2] },
      front: [done(0, 420, 606)],
    },
    {
      title: '喷泉',
      ...sits,
      wears: [3, 23, 75],
      places: { 9: [680, 664, 3], 12: [742, 560, 2] },
      front: [done(1, 300, 612)],
    },
    {
      title: '井口',
      ...sits,
      wears: [19, 15],
      places: { 8: [690, 560, 0], 14: [370, 340, 3], 13: [452, 668, 3] },
      front: [done(2, 680, 596)],
    },
    {
      title: '浴缸',
      ...sits,
      wears: [1, 10],
      places: { 4: [330, 486, 3], 77: [666, 668, 3], 16: [740, 610, 2] },
      front: [done(3, 430, 560)],
    },
    {
      title: '冰柜',
      ...sits,
      wears: [11, 17, 21],
      places: { 18: [680, 640, 3], 22: [352, 470, 3] },
      front: [done(4, 330, 552), sprite('sewer=sewer', { at: spot(500, 390), z: 20, active: false })],
    },
  ],
});
