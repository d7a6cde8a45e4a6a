import { actor, lastScene, matchScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts, { KEYS, PAIRS } from './texts.ts';

export default matchScene({
  id: -23474,
  level,
  texts,
  questions: PAIRS.map(([says]) => says),
  picture: '8',
  faces: KEYS.filter((key) => key !== '108'),
  gallery: [
    ...[0, ...KEYS.map((_, i) => i + 1)].map((i) =>
      sprite(`shadow${i}=shadow${i}`, { at: spot(410, 760), ownOrigin: true, scale: 1.26, active: i === 0 }),
    ),
    actor('mum', spot(150, 660), { scale: 0.92 }),
    actor('nuo', spot(860, 660), { scale: 0.92 }),
    sprite('table=table', { at: spot(500, 500), ownOrigin: true }),
    ...KEYS.map((_, i) => sprite(`gift${i + 1}=gift${i + 1}`, { at: spot(90 + i * 82, 474), active: false })),
  ],
  above: [
    lastScene(
      'home',
      actor('pupil', screenSpot(600, 1366), { scale: 1.05 }),
      actor('strict', screenSpot(380, 1322), { scale: 1.15 }),
      sprite('desk=desk', { at: screenSpot(500, 1196), ownOrigin: true }),
    ),
  ],
});
