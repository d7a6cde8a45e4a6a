/*
 * Puts mother and son in front of the lockers and keeps the ten open ones hidden until the rules
 * show them by name.
 */
import { actor, duelScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The lockers all stand at 0, 0 because their pictures carry their own positions; the tip is drawn
 * around its middle and needs the large door's.
 */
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
      actor('dad', screenSpot(500, 872), { scale: 1.3 }),
      thing('receipt', screenSpot(500, 1150), { scale: 1.15 }),
      actor('mum', screenSpot(262, 1316), { scale: 1.04 }),
      actor('ke', screenSpot(738, 1316), { scale: 1.04 }),
    ),
  ],
});
