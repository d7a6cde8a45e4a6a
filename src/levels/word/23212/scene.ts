/*
 * Seats two children at one desk with the teacher between them, and a worm and chalk in front. All
 * ten pairs wait inactive on the same spot, and the level's `before` hides the last one as it
 * shows the next. `desk` and `site` stand at the origin because their drawings already carry
 * screen coordinates.
 */
import { actor, duelScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23212,
  level,
  texts,
  people: {
    teacher: { at: spot(500, 530), scale: 0.56 },
    boy: { at: spot(310, 690), scale: 1.28, tall: 300 },
    girl: { at: spot(690, 690), scale: 1.28, tall: 300 },
  },
  front: [
    standing('desk', spot(0, 0)),
    actor('worm', spot(486, 596)),
    ...Array.from({ length: 10 }, (_, i) => standing(`pair${i + 1}`, spot(500, 718), { active: false })),
    standing('quiet', spot(690, 718), { active: false }),
    thing('chalk', spot(500, 400), { active: false }),
  ],
  innocent: [standing('customs', spot(500, 720))],
  above: [
    lastScene(
      'still',
      actor('waits', screenSpot(214, 1230), { scale: 1.25 }),
      actor('hushed', screenSpot(772, 1330), { scale: 1.4 }),
      actor('holds', screenSpot(484, 1420), { scale: 2.1 }),
      thing('silk', screenSpot(484, 790), { scale: 0.9 }),
      standing('site', screenSpot(0, 0)),
    ),
  ],
});
