import { actor, lastScene, screenSpot, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What he grows into sits with his feet lower, on the same bench. */
const sits = (x: number, y: number, scale: number) => ({ at: [x, y] as const, to: [x, y - 8] as const, scale });

export default tokenScene({
  id: -24404,
  level,
  texts,
  token: 'token',
  scenery: [standing('bench=backBench', [-60, -74]), standing('shortBench=frontBench', [-106, -318], { scale: 1.16 })],
  innocent: [actor('quiet', [112, -334], { scale: 0.78 }), actor('tutor', [296, -330], { scale: 0.84 })],
  // Everybody looks at the teacher, but for those who never did.
  things: {
    11: { at: [-290, 70], scale: 0.66 },
    5: { at: [30, 74], scale: 0.66 },
    8: { at: [300, 60], scale: 0.66 },
    2: sits(-310, -84, 0.66),
    3: sits(-140, -84, 0.66),
    4: sits(-44, -84, 0.66),
    7: { at: [160, -22], scale: 0.66 },
    10: sits(-318, -330, 0.78),
    9: sits(-192, -330, 0.78),
    1: sits(18, -330, 0.78),
  },
  figures: 'all',
  above: [
    lastScene(
      'stillAsleep',
      actor('hugged', screenSpot(630, 1300), { scale: 1.2 }),
      actor('sleeper', screenSpot(428, 1324), { scale: 1.12 }),
      actor('policeman', screenSpot(812, 1332), { scale: 0.94 }),
    ),
  ],
});
