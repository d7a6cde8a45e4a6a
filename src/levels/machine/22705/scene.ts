import { actor, lastScene, radicalScene, screenSpot, sprite } from '../../../common/machine/index.ts';
import { SPELLING } from './confession.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Scraps of the nest on the sill: x, y and how they lie. */
const SCRAPS = [
  [-30, 0, -8],
  [30, 2, 10],
  [0, 14, 2],
  [-56, 14, -24],
  [56, 16, 22],
  [-28, 28, -14],
  [28, 30, 16],
  [0, 40, 0],
] as const;

export default radicalScene({
  id: -22705,
  level,
  texts,
  spelling: SPELLING,
  orderRandom: true,
  people: [
    sprite('pane=pane', { at: [176, 120] }),
    ...SCRAPS.map(([x, y, angle], i) => sprite(`scrap=scrap${i + 1}`, { at: [134 + x, 22 + y], angle, active: false })),
    sprite('swallow=swallow', { at: [292, 176] }),
    actor('teacher', [-60, -62], { scale: 0.74 }),
    actor('guo', [-236, -52], { scale: 0.84 }),
  ],
  last: [
    lastScene(
      'home',
      actor('taper', screenSpot(350, 1010), { scale: 0.9 }),
      sprite('ladder=ladder', { at: screenSpot(350, 1300), ownOrigin: true }),
      actor('holder', screenSpot(226, 1302), { scale: 0.94 }),
    ),
  ],
});
