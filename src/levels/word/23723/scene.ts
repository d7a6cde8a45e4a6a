/*
 * Stages the duel before a glass door, with the boy on one side and eight patients to be called on
 * the other. A number n ties a print on the glass, a seat, a plaster and a patient together, and
 * the level's steps show and hide them by these names. The called patients share one spot, so one
 * has to go before the next appears.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const EIGHT = [1, 2, 3, 4, 5, 6, 7, 8];
/**
 * Seats run from x 222 to 768 in steps of 78; the plaster takes the same x, 240 higher.
 */
const seat = (n: number) => 222 + (n - 1) * 78;

export default duelScene({
  id: -23723,
  level,
  texts,
  // Each is drawn in its own place on the glass.
  things: EIGHT.map((n) => standing(`print${n}=nose${n}`, spot(500, 448), { active: false })),
  people: {
    boy: { at: spot(262, 700), tall: 420, scale: 0.95 },
    ...Object.fromEntries(EIGHT.map((n) => [`ren${n}`, { at: spot(714, 700), tall: 420, scale: 0.95, active: false }])),
  },
  front: [
    thing('gag', spot(714, 466), { active: false }),
    ...EIGHT.flatMap((n) => [
      standing(`seat${n}`, spot(seat(n), 866), { scale: 0.7 }),
      sprite(`plaster=plaster${n}`, { at: spot(seat(n), 626), angle: n * 40, active: false }),
    ]),
    standing('backrest', spot(0, 8)),
  ],
  innocent: [thing('number', spot(598, 152)), actor('cat', spot(690, 232), { scale: 0.66 })],
  above: [
    lastScene(
      'ward',
      standing('inBed', screenSpot(500, 1310), { scale: 1.22 }),
      actor('points', screenSpot(226, 1316), { scale: 1.2 }),
      actor('listens', screenSpot(776, 1322), { scale: 1.3 }),
    ),
  ],
});
