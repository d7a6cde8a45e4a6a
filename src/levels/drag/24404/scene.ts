/*
 * Seats the class on two benches, with the rest on their feet, and gives the player one kind of
 * token. Whoever sits gets a second spot through `sits`, for the grown-up drawing. The closing
 * scene lies in `above`.
 */
import { actor, bubbleOf, lastScene, screenSpot, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What he grows into sits with his feet lower, on the same bench. */
const sits = (x: number, y: number, scale: number) => ({ at: [x, y] as const, to: [x, y - 8] as const, scale });

/**
 * In the last scene the two are placed by the lap, at 1262 and 1266. The seat of the pew runs from
 * 1310 - 56 = 1254 to 1274, so moving the pew means moving them too.
 */
export default tokenScene({
  id: -24404,
  level,
  texts,
  token: 'token',
  scenery: [standing('bench=backBench', [-60, -74]), standing('shortBench=frontBench', [-106, -318], { scale: 1.16 })],
  innocent: [actor('quiet', [126, -334], { scale: 1.04 }), actor('tutor', [288, -330], { scale: 0.98 })],
  // Everybody looks at the teacher, but for those who never did.
  things: {
    11: { at: [-290, 70], scale: 0.66 },
    5: { at: [30, 74], scale: 0.66 },
    8: { at: [300, 60], scale: 0.66 },
    2: sits(-310, -84, 0.66),
    3: sits(-140, -84, 0.66),
    4: sits(-44, -84, 0.66),
    7: { at: [-122, 62], scale: 0.66 },
    10: sits(-302, -330, 0.9),
    9: sits(-172, -330, 0.9),
    1: sits(4, -330, 1.04),
  },
  figures: 'all',
  front: [bubbleOf('老师:grandma', [212, 96], { size: [300, 70] })],
  above: [
    lastScene(
      'stillAsleep',
      standing('bench=pew', screenSpot(420, 1310), { scale: 1 }),
      actor('pillow', screenSpot(512, 1262), { scale: 1.66, by: 'lap' }),
      actor('sleeper', screenSpot(284, 1266), { scale: 1.3, by: 'lap' }),
      thing('snore', screenSpot(310, 1080)),
      actor('thanks', screenSpot(760, 1330), { scale: 1.2 }),
    ),
  ],
});
