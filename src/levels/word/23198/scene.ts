/*
 * Sets up a duel between a boy and a girl around a table and hands it, with the level and its
 * texts, to duelScene. Locks, shears and scissors share the front list with the table, and a
 * closing museum screen goes into `above`.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Arithmetic instead of randomness scatters the locks, so the layout is the same on every load: x
 * stays within 250 to 729 and y within 666 to 705. The fifth lock (i = 4) lands at 250 + 548 % 480
 * = 318.
 */
const locks = Array.from({ length: 10 }, (_, i) =>
  sprite(`lock=lock${i + 1}`, {
    at: spot(250 + ((i * 137) % 480), 666 + ((i * 23) % 40)),
    angle: i * 67,
    active: false,
  }),
);

export default duelScene({
  id: -23198,
  level,
  texts,
  things: [
    sprite('bench=bench', { at: spot(282, 528), ownOrigin: true, scale: 0.72 }),
    sprite('stool=stool', { at: spot(560, 576), ownOrigin: true, scale: 0.72 }),
  ],
  people: {
    boy: { at: spot(706, 790), scale: 1.02, tall: 430 },
    girl: { at: spot(424, 862), scale: 1.14 },
  },
  front: [
    sprite('frame=frame', { at: spot(0, 0), ownOrigin: true }),
    sprite('table=table', { at: spot(0, 0), ownOrigin: true }),
    ...locks,
    thing('shears', spot(670, 520), [360, 240]),
    sprite('scissors=scissors', { active: false }),
  ],
  above: [
    lastScene(
      'museum',
      actor('barber', screenSpot(250, 1180), { scale: 0.95 }),
      actor('teacher', screenSpot(774, 1180), { scale: 0.95 }),
      sprite('visitors=visitors', { at: screenSpot(500, 1580), ownOrigin: true }),
    ),
  ],
});
