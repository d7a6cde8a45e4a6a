import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20825,
  level,
  texts,
  scenery: [
    sprite('men2=men2', { at: spot(880, 360), active: false }),
    sprite('men1=men1', { at: spot(880, 360) }),
    actor('dino', spot(470, 716)),
    actor('teacher', spot(690, 716), { scale: 0.8 }),
  ],
  finds: {
    1: spot(770, 250),
    2: spot(300, 690),
    3: spot(560, 120),
    4: spot(170, 640),
    5: spot(260, 230),
    6: spot(340, 560),
    7: spot(120, 470),
    8: spot(240, 480),
    9: spot(486, 596),
    10: spot(600, 690),
    11: spot(400, 180),
    12: { at: spot(880, 424), hidden: true },
  },
});
