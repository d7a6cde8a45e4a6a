import { findScene } from '../../../common/findScene.ts';
import { sprite } from '../../../engine/scene/prefab.ts';
import Level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21870,
  type: Level,
  texts,
  finds: {
    3: { at: [-190, -150], size: [130, 90] },
    4: { at: [0, 0], size: [90, 120] },
    5: { at: [0, 0], size: [60, 80] },
    6: { at: [0, 0], size: [70, 60] },
    7: { at: [0, 0], size: [90, 60] },
    8: { at: [0, 0], size: [80, 100] },
    9: { at: [0, 0], size: [120, 110] },
    10: { at: [0, 0], size: [110, 90] },
    11: { at: [0, 0], size: [70, 40] },
    12: { at: [0, 0], size: [60, 40] },
    13: { at: [0, 0], size: [80, 50] },
    14: { at: [0, 0], size: [90, 200] },
  },
  scenery: [sprite('curtain=curtain')],
});
