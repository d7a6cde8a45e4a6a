/*
 * Builds the seven pages of the level from a short table and wraps the result in withCards. Each
 * page gets its questions, the guard in two poses, and a hidden runner for each of the other
 * exhibits. The level shows, hides and swaps these by name, so the names built here have to match
 * those in index.ts.
 */
import {
  actor,
  lastScene,
  pagedScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
  withCards,
} from '../../../common/place/index.ts';
import level, { waits } from './index.ts';
import { QUESTIONS } from './questions.ts';
import texts from './texts.ts';

/** He lights up whoever has stepped down. */
const GUARD = spot(282, 694);
const PAGES = [
  { wears: [50, 51, 52], innocent: [thing('label', spot(208, 650), { z: 3 })] },
  { wears: [53, 54, 55] },
  {
    wears: [56, 57, 58],
    innocent: [thing('donations', spot(680, 650), { z: 3 })],
  },
  { wears: [59, 60, 61] },
  { wears: [62, 63, 64] },
  { wears: [65, 66, 67], scale: 1.24 },
  {
    wears: [68, 69, 70, 71],
    scale: 1.3,
    innocent: [standing('otherLion', spot(706, 690), { z: 3 })],
  },
];

/**
 * Questions are copied and then reversed, so that the first is placed last, over the others, and
 * the shared list stays as it was. Runner 3 waits at 752, 608; a page leaves out its own.
 */
const scene = pagedScene({
  id: -23701,
  level,
  texts,
  pages: PAGES.map((page, here) => ({
    ...page,
    front: [
      ...[...(QUESTIONS[here] ?? [])].reverse().map(([part]) => thing(`q${part}`, spot(440, 191), { z: 3 })),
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
      standing('stage', screenSpot(600, 1290)),
      actor('guard', screenSpot(600, 1262), { scale: 1.26 }),
      actor('warrior', screenSpot(262, 1310), { scale: 1.16 }),
    ),
  ],
});

export default withCards(scene);
