import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** One below the other, out of his hand and through the hole in the floor. */
const days = Array.from({ length: 10 }, (_, i) =>
  sprite(`day=day${i + 1}`, { at: spot(500 + (i % 2 ? 5 : -5), 348 + i * 38), angle: i % 2 ? 3 : -3, active: false }),
);

export default duelScene({
  id: -22990,
  level,
  texts,
  people: { girl: { at: spot(282, 716), tall: 330 }, man: { at: spot(718, 716), tall: 330 } },
  front: [...days, sprite('pen=pen', { active: false })],
  above: [
    lastScene(
      'ground',
      actor('free', screenSpot(500, 800), { scale: 0.8 }),
      sprite('rail=rail', { at: screenSpot(500, 760), ownOrigin: true }),
      actor('below', screenSpot(380, 1316), { scale: 0.86 }),
    ),
  ],
});
