/*
 * Builds the bedroom duel from the level's rules and texts, with the lake as its last scene. The
 * smoke starts inactive because putting something on shows it and then hides it.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The lamp stands at 306,346, where the beam painted in the night picture begins, and that beam
 * ends in a circle round 676,478, near her. Move one and the others must follow.
 */
export default duelScene({
  id: -24434,
  level,
  texts,
  replies: 2,
  pictured: 6,
  things: [standing('night', spot(0, 0)), standing('cat', spot(446, 752), { scale: 0.62 })],
  innocent: [thing('clock', spot(262, 158), { scale: 1.25 }), standing('heels', spot(556, 716))],
  people: { nanSk: { at: spot(306, 744), scale: 1.18 }, nvSk: { at: spot(676, 730), scale: 1.18 } },
  front: [
    thing('lamp', spot(306, 346), { inner: true, scale: 1.18 }),
    sprite('smoke=smoke', { at: spot(682, 546), active: false }),
  ],
  above: [
    lastScene(
      'sunrise',
      standing('trap', screenSpot(748, 1284)),
      actor('stuck', screenSpot(660, 1140), { angle: -28, scale: 0.86 }),
      actor('angler', screenSpot(420, 1320), { scale: 1.5 }),
      standing('catch', screenSpot(230, 1316)),
      standing('slap', screenSpot(626, 1010)),
      actor('diner', screenSpot(620, 1330), { scale: 0.8 }),
      standing('napkin', screenSpot(618, 1286), { scale: 0.8 }),
    ),
  ],
});
