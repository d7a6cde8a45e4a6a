/*
 * Sets the table for the matching level, with a shadow and a gift for each sentence, and the
 * closing scene at home.
 */
import { actor, lastScene, matchScene, screenSpot, spot, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts, { KEYS, PAIRS } from './texts.ts';

/**
 * All twelve shadows share one spot, so just one may be active; shadow0 starts. The gifts run from
 * x 86 to 86 + 10 * 83 = 916.
 */
export default matchScene({
  id: -23474,
  level,
  texts,
  questions: PAIRS.map(([says]) => says),
  picture: '8',
  gallery: [
    ...[0, ...KEYS.map((_, i) => i + 1)].map((i) =>
      standing(`shadow${i}`, spot(428, 870), { scale: 1.7, active: i === 0 }),
    ),
    actor('mum', spot(150, 800), { scale: 1.36 }),
    actor('nuo', spot(880, 760), { scale: 1.2 }),
    standing('table', spot(500, 640)),
    standing('lamp', spot(330, 624), { scale: 0.62 }),
    ...KEYS.map((_, i) => thing(`gift${i + 1}`, spot(86 + i * 83, 636), { active: false, scale: 1.16 })),
  ],
  above: [
    lastScene(
      'home',
      actor('pupil', screenSpot(600, 1366), { scale: 1.05 }),
      actor('strict', screenSpot(380, 1322), { scale: 1.15 }),
      standing('desk', screenSpot(500, 1196)),
    ),
  ],
});
