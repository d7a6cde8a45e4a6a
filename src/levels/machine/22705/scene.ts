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
  lower: 28,
  orderRandom: true,
  people: [
    standing('pane', [0, 108]),
    sprite('page=page', { at: [-214, 128], angle: 4 }),
    node(
      'drawing',
      { at: [-214, 122], angle: 4 },
      ...Object.keys({ ...WANTED, ...WRONG }).map((word) =>
        sprite(`drawn${word}=drawn${word}`, { active: word === '踢' }),
      ),
    ),
    actor('teacher', [262, -170], { scale: 0.9 }),
    actor('guo', [0, -104], { scale: 1.04 }),
    standing('sill', [0, -16]),
    ...SCRAPS.map(([x, y, angle], i) =>
      sprite(`scrap=scrap${i + 1}`, { at: [-226 + x, -6 + y], angle, active: false }),
    ),
    thing('swallow', [150, 204], { scale: 1.1 }),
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
