/*
 * Builds the duel scene from the level and its texts, with the people between the things behind
 * them and the stalls in front, and a closing scene named 'ball' on top.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The names count down while the index counts up, so guest8 comes first in the list and guest1
 * last. In the closing scene seat and duan share one spot, seat first.
 */
export default duelScene({
  id: -24219,
  level,
  texts,
  replies: 3,
  list: 1,
  // Whoever comes later stands behind.
  things: Array.from({ length: 8 }, (_, i) =>
    sprite(`guest${8 - i}=guest${8 - i}`, { ownOrigin: true, active: false }),
  ),
  people: {
    boy: { at: spot(404, 700) },
    girl: { at: spot(722, 700), scale: 0.84 },
  },
  front: [
    sprite('stall1=stall1', { at: spot(362, 640), ownOrigin: true }),
    sprite('stall2=stall2', { at: spot(726, 640), ownOrigin: true }),
    sprite('sock=sock', { active: false }),
    sprite('slipper=slipper', { active: false }),
  ],
  above: [
    lastScene(
      'ball',
      standing('seat', screenSpot(712, 1290), { scale: 1.5 }),
      actor('duan', screenSpot(712, 1290), { scale: 1.5 }),
      standing('fits', screenSpot(430, 1190), { scale: 1.1 }),
      actor('prince', screenSpot(200, 1330), { scale: 1.4 }),
    ),
  ],
});
