/*
 * Sets two talkers at opposite ends of a tube, with the jar between them, and piles eleven signs
 * on one screen.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Only sign0 starts active, since `!i` is true for 0 alone; the level then hides one sign and
 * shows the next.
 */
export default duelScene({
  id: -22271,
  level,
  texts,
  things: [
    sprite('screen=screen', { at: spot(496, 394), ownOrigin: true }),
    ...Array.from({ length: 11 }, (_, i) =>
      sprite(`sign${i}=sign${i}`, { at: spot(496, 394), ownOrigin: true, active: !i }),
    ),
  ],
  // His floor is her ceiling, and their faces are level.
  people: { girl: { at: spot(300, 726) }, boy: { at: spot(706, 112), angle: 180 } },
  front: [sprite('jar=jar', { at: spot(500, 596), scale: 1.15 })],
  above: [
    lastScene(
      'orbit',
      actor('sheFlies', screenSpot(300, 1310), { scale: 0.95, angle: -38 }),
      actor('heFlies', screenSpot(760, 520), { scale: 0.95, angle: 150 }),
    ),
  ],
});
