import { actor, lastScene, pagedScene, screenSpot, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where each of the eight rides past the window, the farthest first. */
const COURSE: readonly (readonly [i: number, x: number, y: number, scale: number])[] = [
  [6, 330, 776, 0.42],
  [7, 480, 750, 0.42],
  [4, 626, 772, 0.42],
  [0, 276, 950, 0.54],
  [5, 470, 940, 0.56],
  [1, 722, 980, 0.56],
  [3, 384, 1130, 0.7],
  [2, 590, 1150, 0.76],
];

export default pagedScene({
  id: -23061,
  level,
  texts,
  pages: [
    { wears: [35, 36, 37], at: [640, 648], scale: 1.06, innocent: [sprite('water=water', { at: spot(512, 598) })] },
    { wears: [38, 39, 40], at: [350, 716], scale: 1.12 },
    { wears: [42, 43], places: { 41: [508, 606, 2] }, at: [650, 716], scale: 1.12 },
    { wears: [44, 45, 46], at: [350, 648], scale: 1.12 },
    { wears: [47, 48, 49], at: [650, 648], scale: 1.06, innocent: [sprite('bank=bank', { at: spot(512, 616) })] },
    { wears: [50, 51, 52], at: [350, 648] },
    { wears: [53, 54, 55], at: [650, 716], scale: 1.12 },
    { wears: [56, 57, 58], places: { 59: [220, 570, 2] }, at: [390, 648], scale: 1.04 },
  ],
  above: [
    lastScene(
      'sea',
      ...COURSE.map(([i, x, y, scale]) => actor(`over${i}`, screenSpot(x, y), { scale })),
      sprite('cabin=cabin', { at: screenSpot(500, 875) }),
      actor('left', screenSpot(230, 1480), { scale: 1.2 }),
      actor('right', screenSpot(770, 1440), { scale: 1.2 }),
    ),
  ],
});
