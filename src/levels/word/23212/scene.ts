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
    thing('chalk', spot(500, 400), { active: false }),
  ],
  innocent: [standing('customs', spot(500, 720))],
  above: [
    lastScene(
      'still',
      actor('waits', screenSpot(500, 1060), { scale: 1.5 }),
      actor('holds', screenSpot(376, 1250), { scale: 1.95 }),
      actor('hushed', screenSpot(624, 1250), { scale: 1.95 }),
      standing('site', screenSpot(0, 0)),
    ),
  ],
});
