import { actor, findScene, spot } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20844,
  level,
  texts,
  scenery: [
    actor('doctor', spot(500, 716), { scale: 0.86 }),
    actor('kid1', spot(330, 722), { scale: 0.92 }),
    actor('kid2', spot(662, 722), { scale: 0.92 }),
    actor('kid3', spot(210, 500), { scale: 0.8 }),
  ],
  finds: {
    1: spot(412, 470),
    2: spot(330, 640),
    3: spot(676, 512),
    4: spot(200, 336),
    5: spot(760, 640),
    6: spot(836, 640),
    7: spot(440, 660),
    8: { at: spot(680, 410), hidden: true },
    9: spot(590, 600),
    10: spot(232, 662),
    11: { at: spot(74, 400), hidden: true },
    12: spot(500, 234),
  },
  things: { lianzi: { picture: 'lianzi', at: spot(74, 370) }, beizi: { picture: 'beizi', at: spot(690, 420) } },
  last: [actor('teacher', spot(810, 730), { scale: 0.9 })],
});
