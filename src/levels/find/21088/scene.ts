import { actor, findScene, spot } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21088,
  level,
  texts,
  scenery: [actor('xuKe', spot(470, 716), { scale: 0.72 })],
  finds: {
    1: spot(176, 330),
    2: spot(350, 330),
    3: spot(530, 320),
    4: spot(716, 330),
    5: spot(884, 330),
    6: spot(110, 500),
    7: spot(300, 510),
    8: spot(640, 500),
    9: spot(840, 520),
    10: spot(136, 636),
    11: spot(330, 640),
    12: spot(690, 628),
  },
});
