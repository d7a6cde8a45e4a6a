import { actor, lastScene, matchScene, screenSpot, spot, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts, { KEYS, PAIRS } from './texts.ts';

export default matchScene({
  id: -23474,
  level,
  texts,
  questions: PAIRS.map(([says]) => says),
  picture: '8',
  gallery: [
    ...[0, ...KEYS.map((_, i) => i + 1)].map((i) =>
      standing(`shadow${i}`, spot(366, 724), { scale: 1.3, active: i === 0 }),
    ),
    actor('mum', spot(180, 606), { scale: 0.8 }),
    actor('nuo', spot(830, 606), { scale: 0.8 }),
    standing('table', spot(500, 500)),
    standing('lamp', spot(730, 484), { scale: 0.6 }),
    ...KEYS.map((_, i) => thing(`gift${i + 1}`, spot(90 + i * 82, 474), { active: false })),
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
