/*
 * Places the pictures of this duel: heads and clocks behind, the pair, the near wall with notes
 * and favours in front of them, and the last scene above. Much of it starts inactive and is shown
 * by name from index.ts, so names must agree in all three files.
 */
import { actor, duelScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Heads sit on the upper edge of a rail: 476 - 10 = 466 for the green wall, 382 - 9 = 373 for the
 * pink one. Both cactuses share one place.
 */
export default duelScene({
  id: -23585,
  level,
  texts,
  things: [
    ...(
      [
        [566, 466],
        [524, 373],
        [614, 373],
        [786, 373],
      ] as const
    ).map(([x, y], i) => standing(`eyes${i + 1}`, spot(x, y), { scale: 0.6, active: i === 0 })),
    standing('mother', spot(502, 466), { scale: 0.74, active: false }),
    ...Array.from({ length: 9 }, (_, i) => thing(`hour${i + 1}`, spot(500, 188), { active: i === 0 })),
  ],
  people: {
    man: { at: spot(340, 800), scale: 1 },
    girl: { at: spot(684, 784), scale: 1 },
    girl2: { at: spot(684, 784), scale: 1, active: false },
  },
  front: [
    standing('nearWall', spot(0, 648)),
    ...Array.from({ length: 8 }, (_, i) =>
      thing(`note${i + 1}`, spot(272 + i * 65, 746 + (i % 2) * 3), { active: false }),
    ),
    ...Array.from({ length: 9 }, (_, i) => standing(`favour${i + 1}`, spot(490, 562), { active: false })),
  ],
  innocent: [
    actor('cat', spot(700, 374), { scale: 0.8 }),
    standing('capped', spot(562, 638), { scale: 0.9 }),
    standing('cactus', spot(562, 638), { scale: 0.9, active: false }),
  ],
  above: [
    lastScene(
      'ownDesk',
      standing('ownWall', screenSpot(0, 800)),
      actor('loaded', screenSpot(500, 1316), { scale: 1.28 }),
    ),
  ],
});
