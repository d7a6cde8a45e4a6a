/*
 * Sets the hall for the duel and the tower for its end. Everything that index.ts shows later is
 * already placed here, but inactive.
 */
import { actor, duelScene, lastScene, screenSpot, spot, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The ten held pieces climb 37 at a time and sway about x 704: held1 is at 697, 520, held2 at 713,
 * 483 and held10 at 713, 187. The legs are cut off near y 1009 and the pile starts at 1040, so the
 * pile comes after them to hide the cut.
 */
export default duelScene({
  id: -22912,
  level,
  texts,
  things: [
    actor('nuo', spot(500, 560), { scale: 0.62 }),
    standing('passed', spot(500, 512), { active: false }),
    standing('behind', spot(296, 722), { active: false }),
  ],
  people: {
    girl: { at: spot(296, 722), scale: 1 }, // Heard from behind the tower she carries.
    girl2: { at: spot(704, 716), tall: 300, under: true },
  },
  front: [
    ...Array.from({ length: 10 }, (_, i) =>
      standing(`held${i + 1}`, spot(704 + (i % 2 ? 9 : -7), 520 - i * 37), { active: false }),
    ),
    actor('momo', spot(610, 744)),
    actor('momo_left', spot(610, 744), { active: false }),
    actor('momo_right', spot(610, 744), { active: false }),
  ],
  above: [
    lastScene(
      'tower',
      actor('knows', screenSpot(802, 1210), { scale: 1.06 }),
      standing('legs', screenSpot(520, 1318), { scale: 1.5 }),
      standing('pile', screenSpot(520, 1040), { scale: 0.95 }),
      actor('top', screenSpot(526, 584), { scale: 0.82 }),
      actor('seeks', screenSpot(246, 1320), { scale: 1.3 }),
    ),
  ],
});
