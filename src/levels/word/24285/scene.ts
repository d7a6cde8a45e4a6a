import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24285,
  level,
  texts,
  replies: 4,
  pictured: 10,
  things: [
    sprite('bag=bag', { at: spot(366, 566), ownOrigin: true, scale: 0.9 }),
    sprite('spatula=spatula', { at: spot(428, 566), ownOrigin: true, angle: 12, scale: 0.9 }),
    sprite('cat=cat', { at: spot(676, 566), ownOrigin: true, scale: 0.72 }),
    sprite('bowl=bowl', { at: spot(628, 546), scale: 0.7 }),
  ],
  people: {
    boy: { at: spot(262, 566), tall: 300, scale: 0.9 },
    girl: { at: spot(756, 570), scale: 0.8 },
  },
  innocent: [sprite('corner=corner', { at: spot(690, 712) }), sprite('worm=worm', { at: spot(676, 646), scale: 1.2 })],
  front: [
    sprite('tin=tin', { at: spot(514, 666), ownOrigin: true }),
    ...Array.from({ length: 10 }, (_, i) =>
      sprite(`${i + 1}a=kept${i + 1}`, {
        at: spot(458 + (i % 5) * 28, i < 5 ? 602 : 626),
        angle: 20 - (i % 5) * 10,
        scale: 0.58,
        active: false,
      }),
    ),
    sprite('tinFront=tinFront', { at: spot(514, 666), ownOrigin: true }),

    sprite('leaf=leaf', { active: false }),
  ],
  above: [
    lastScene(
      'dig',
      sprite('boxes=boxes', { at: screenSpot(0, 0), ownOrigin: true }),
      actor('ke', screenSpot(202, 804), { scale: 0.86 }),
      actor('guo', screenSpot(300, 800), { scale: 0.9 }),
    ),
  ],
});
