import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -19747,
  level,
  texts,
  scenery: [
    actor('guard', spot(500, 440), { scale: 0.46 }),
    actor('yanLi', spot(500, 716), { scale: 0.72 }),
    sprite('12=thing12', { at: spot(800, 600), active: false }),
    sprite('san=san', { at: spot(800, 580) }),
  ],
  finds: {
    1: spot(176, 300),
    2: spot(290, 400),
    3: spot(390, 420),
    4: spot(612, 410),
    5: spot(714, 410),
    6: spot(846, 360),
    7: spot(196, 600),
    8: spot(936, 560),
    9: spot(90, 480),
    10: spot(300, 610),
    11: spot(394, 640),
    12: { at: spot(800, 600), size: [110, 190], painted: true },
  },
  last: [actor('pupil', spot(610, 740), { scale: 0.98 }), actor('pupil2', spot(740, 746), { scale: 0.94 })],
});
