import { actor, duelScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22696,
  level,
  texts,
  replies: 4,
  things: Array.from({ length: 10 }, (_, i) => standing(`i${i + 1}`, spot(0, 0), { active: false })),
  people: { mon: { at: spot(276, 706) }, girl: { at: spot(724, 706) } },
  innocent: [standing('tip', spot(618, 240))],
  above: [
    lastScene(
      'secret',
      actor('dad', screenSpot(552, 780), { scale: 0.92 }),
      thing('receipt', screenSpot(500, 1172)),
      actor('mum', screenSpot(298, 1310), { scale: 1.2 }),
      actor('ke', screenSpot(702, 1310), { scale: 1.2 }),
    ),
  ],
});
