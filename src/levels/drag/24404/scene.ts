import { actor, lastScene, screenSpot, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What he grows into sits with his feet lower, on the same bench. */
const sits = (x: number, y: number) => ({ at: [x, y] as const, to: [x, y - 14] as const, scale: 0.64 });

export default tokenScene({
  id: -24404,
  level,
  texts,
  token: 'token',
  scenery: [standing('bench=backBench', [-60, -92]), standing('shortBench=frontBench', [-106, -324])],
  innocent: [actor('quiet', [110, -334], { scale: 0.64 }), actor('tutor', [296, -320], { scale: 0.68 })],
  // Everybody looks at the teacher, but for those who never did.
  things: {
    11: { at: [-290, 70], scale: 0.64 },
    5: { at: [30, 74], scale: 0.64 },
    8: { at: [300, 60], scale: 0.64 },
    2: sits(-300, -96),
    3: sits(-170, -96),
    4: sits(-40, -96),
    7: { at: [150, -40], scale: 0.64 },
    10: sits(-310, -320),
    9: sits(-180, -320),
    1: sits(36, -320),
  },
  figures: 'all',
  above: [
    lastScene(
      'fall',
      actor('hugged', screenSpot(700, 1150), { scale: 0.9 }),
      standing('sleeper', screenSpot(486, 1200)),
    ),
  ],
});
