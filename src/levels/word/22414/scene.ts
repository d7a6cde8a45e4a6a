/*
 * Joins the level and its texts to the stage they are played on: `spot` places what belongs to the
 * duel, `screenSpot` what belongs to the closing scene `pillow`.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * `hand` is given no place and starts inactive, so it stays out of sight until something calls for
 * it.
 */
export default duelScene({
  id: -22414,
  level,
  texts,
  innocent: [
    standing('cat', spot(322, 322), { scale: 0.72 }),
    standing('coil', spot(844, 560)),
    standing('slippers', spot(156, 640)),
  ],
  people: { girl: { at: spot(346, 760), scale: 1 }, boy: { at: spot(654, 766), scale: 1 } },
  front: [
    sprite('quilt=quilt', { at: spot(500, 700) }),
    thing('shade', spot(346, 424)),
    standing('net', spot(0, 0)),
    actor('wenzi', spot(430, 372)),
    sprite('hand=hand', { active: false }),
  ],
  above: [
    lastScene(
      'pillow',
      actor('dad', screenSpot(300, 1316), { scale: 1.5 }),
      actor('mum', screenSpot(706, 1310), { scale: 1.5 }),
      actor('child', screenSpot(502, 930)),
      standing('cover', screenSpot(500, 1080)),
      standing('edge', screenSpot(0, 0)),
    ),
  ],
});
