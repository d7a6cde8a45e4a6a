import {
  actor,
  lastScene,
  node,
  radicalScene,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/machine/index.ts';
import { SPELLING } from './confession.ts';
import { WANTED, WRONG } from './drawings.ts';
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
    standing('pane', [0, 132]),
    sprite('page=page', { at: [-214, 142], angle: 4 }),
    node(
      'drawing',
      { at: [-214, 136], angle: 4 },
      ...Object.keys({ ...WANTED, ...WRONG }).map((word) =>
        sprite(`drawn${word}=drawn${word}`, { active: word === '踢' }),
      ),
    ),
    actor('teacher', [254, -122], { scale: 0.8 }),
    actor('guo', [0, -66], { scale: 0.94 }),
    standing('sill', [0, 12]),
    ...SCRAPS.map(([x, y, angle], i) =>
      sprite(`scrap=scrap${i + 1}`, { at: [-226 + x, 22 + y], angle, active: false }),
    ),
    thing('swallow', [150, 212], { scale: 0.9 }),
  ],
  last: [
    lastScene(
      'home',
      standing('ladder', screenSpot(292, 1316)),
      actor('feeder', screenSpot(292, 1014), { scale: 1.05 }),
      standing('tired', screenSpot(292, 716)),
      actor('mender', screenSpot(694, 1324), { scale: 1 }),
    ),
  ],
});
