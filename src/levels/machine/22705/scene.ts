/*
 * Sets up the corridor and the closing picture, and gives things the names by which the level's
 * steps find them. Page, drawings, scraps and the last three wraps start switched off and are
 * shown during play. The eight SCRAPS answer to the eight clauses in FETCHES, so the two lists
 * have to grow together.
 */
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

/**
 * The scraps share one picture under the names scrap1 to scrap8. From (112, 214) the swallow's
 * flight of -290 and -130 ends at (-178, 84), near the heap around (-226, -6), so moving either
 * means adjusting the flight.
 */
export default radicalScene({
  id: -22705,
  level,
  texts,
  spelling: SPELLING,
  lower: 28,
  orderRandom: true,
  people: [
    standing('pane', [0, 108]),
    sprite('page=page', { at: [-214, 128], angle: 4, active: false }),
    node(
      'drawing',
      { at: [-214, 122], angle: 4 },
      ...Object.keys({ ...WANTED, ...WRONG }).map((word) => sprite(`drawn${word}=drawn${word}`, { active: false })),
    ),
    actor('teacher', [248, -270], { scale: 1.2 }),
    ...[1, 2, 3, 4, 5].map((i) => sprite(`wrap${i}=wrap${i}`, { at: [248, 92], ownOrigin: true, active: i < 3 })),
    standing('sill', [0, -16]),
    sprite('endless=endless', { at: [0, 0], ownOrigin: true }),
    actor('guo', [-8, -104], { scale: 1.04 }),
    ...SCRAPS.map(([x, y, angle], i) =>
      sprite(`scrap=scrap${i + 1}`, { at: [-226 + x, -6 + y], angle, active: false }),
    ),
    thing('swallow', [112, 214], { scale: 0.86 }),
  ],
  last: [
    lastScene(
      'home',
      standing('ladder', screenSpot(292, 1316)),
      actor('feeder', screenSpot(292, 1014), { scale: 1.05 }),
      standing('tired', screenSpot(292, 716)),
      actor('mender', screenSpot(694, 1324), { scale: 1 }),
      sprite('wrap2=turban', { at: screenSpot(694, 1020), scale: 0.84, ownOrigin: true }),
    ),
  ],
});
