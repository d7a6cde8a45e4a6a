/*
 * Sets out the rooftop duel, with one waiting figure behind each of the nine quilts, and the
 * closing scene `nap`.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Names count from 1 because the level hides `quilt${rights}`. The pictures repeat by threes: the
 * fourth shows `quilt1`, the ninth `quilt0`.
 */
const quilts = Array.from({ length: 9 }, (_, i) =>
  sprite(`quilt${(i + 1) % 3}=quilt${i + 1}`, { at: spot(138 + i * 84, 470) }),
);

/** Only their feet are seen, until the quilt before them is brought in. */
const queue = quilts.map((_, i) => standing(`next${i + 1}`, spot(138 + i * 84, 490)));

/**
 * The queue goes before the quilts so that the cloth covers it. `upstairs` and `wrap` start
 * inactive until the level shows them.
 */
export default duelScene({
  id: -22519,
  level,
  texts,
  things: [...queue, ...quilts, thing('plate', spot(436, 642)), thing('upstairs', spot(226, 246), { active: false })],
  people: { girl: { at: spot(290, 712) }, boy: { at: spot(672, 672), scale: 0.86 } },
  front: [
    standing('wrap', spot(672, 546), { active: false }),
    thing('cloud', spot(676, 676)),
    thing('tag', spot(640, 682)),
    sprite('bolt=bolt', { active: false }),
  ],
  above: [
    lastScene(
      'nap',
      actor('carrier', screenSpot(738, 1206), { scale: 1.25 }),
      standing('sleeper', screenSpot(446, 1222), { scale: 1.14 }),
      thing('spent', screenSpot(560, 1150)),
      standing('washing', screenSpot(802, 1332), { scale: 0.9 }),
    ),
  ],
});
