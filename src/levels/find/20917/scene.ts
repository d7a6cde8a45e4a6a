import { actor, findScene, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20917,
  level,
  texts,
  scenery: [
    standing('curtains', spot(0, 0)),
    actor('yanLi', spot(516, 560), { scale: 1.05 }),
    actor('sorry', spot(420, 560), { scale: 1.05, active: false }),
    standing('sofa', spot(500, 690)),
    standing('thread', spot(0, 0)),
    standing('plant', spot(88, 600)),
  ],
  innocent: [
    actor('dog', spot(650, 530), { scale: 1.5 }),
    actor('cat', spot(350, 530), { scale: 1.5 }),
    thing('chewed', spot(560, 690)),
    thing('hole', spot(170, 180)),
  ],
  finds: {
    1: spot(400, 680),
    2: spot(226, 530),
    3: spot(806, 370),
    4: spot(206, 640),
    5: spot(505, 512),
    6: spot(252, 250),
    7: spot(690, 650),
    8: spot(500, 640),
    9: spot(90, 620),
    10: spot(945, 226),
    11: { at: spot(830, 640), hidden: true },
    12: spot(740, 190),
  },
  things: { rags: { picture: 'rags', at: spot(830, 640) } },
  front: [
    actor('guilty', spot(650, 530), { scale: 1.5, active: false }),
    actor('saint', spot(650, 300), { scale: 1.2, active: false }),
  ],
});
