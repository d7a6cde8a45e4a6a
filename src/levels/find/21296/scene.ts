import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21296,
  level,
  texts,
  scenery: [
    sprite('men1=men1', { at: spot(500, 360) }),

    actor('chengNuo', spot(268, 716), { scale: 0.84 }),
    sprite('men2=men2', { at: spot(500, 360), active: false }),
  ],
  finds: {
    1: spot(500, 226),
    2: spot(540, 592),
    3: spot(470, 420),
    4: spot(700, 300),
    5: { at: spot(740, 160), size: [130, 90] },
    6: spot(800, 640),
    7: { at: spot(268, 170), size: [130, 90] },
    8: { at: spot(120, 300), size: [110, 80] },
    9: spot(560, 300),
    10: spot(420, 650),
    11: spot(592, 420),
    12: { at: spot(500, 440), hidden: true },
  },
});
