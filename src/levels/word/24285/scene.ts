/*
 * Lays out a duel of replies between boy and girl, with ten questions of four pictured answers.
 * Household things stand about the scene, and each has a counterpart in the tin that starts
 * hidden. As answers succeed, index.ts hides the one and shows the other by name.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * umbrella and notice come before bag on the same spot, so they stick out from behind it. The kept
 * things fill two rows of five: kept8 has i = 7, so it lies at (514, 626), upright.
 */
export default duelScene({
  id: -24285,
  level,
  texts,
  replies: 4,
  pictured: 10,
  things: [
    standing('umbrella', spot(366, 566), { scale: 0.9 }),
    standing('notice', spot(366, 566), { scale: 0.9 }),
    standing('bag', spot(366, 566), { scale: 0.9 }),
    standing('orange', spot(366, 566), { scale: 0.9 }),
    standing('spatula', spot(428, 566), { angle: 12, scale: 0.9 }),
    standing('cat', spot(676, 566), { scale: 0.72 }),
    standing('bell', spot(676, 566), { scale: 0.72 }),
    thing('bowl', spot(628, 546), { scale: 0.7 }),
  ],
  people: {
    boy: { at: spot(262, 566), tall: 350, scale: 1 },
    girl: { at: spot(764, 570), scale: 0.88 },
  },
  innocent: [thing('corner', spot(690, 712)), thing('worm', spot(676, 646), { scale: 1.2 })],
  front: [
    thing('plaster', spot(264, 516), [120, 90]),
    standing('tin', spot(514, 666)),
    ...Array.from({ length: 10 }, (_, i) =>
      sprite(`${i < 9 ? `${i + 1}a` : 'seal'}=kept${i + 1}`, {
        at: spot(458 + (i % 5) * 28, i < 5 ? 602 : 626),
        angle: 20 - (i % 5) * 10,
        scale: 0.58,
        active: false,
      }),
    ),
    standing('tinFront', spot(514, 666)),

    sprite('leaf=leaf', { active: false }),
  ],
  above: [
    lastScene(
      'dig',
      actor('guo', screenSpot(276, 1210), { scale: 1.4 }),
      actor('ke', screenSpot(730, 1216), { scale: 1.2 }),
      standing('treasure', screenSpot(0, 0)),
    ),
  ],
});
