import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21202,
  level,
  texts,
  scenery: [
    actor('songFen', spot(450, 520), { scale: 0.74 }),
    sprite('12=thing12', { at: spot(590, 404), active: false }),
    sprite('beizi=beizi', { at: spot(510, 452) }),
  ],
  finds: {
    1: spot(176, 668),
    2: spot(214, 226),
    3: spot(764, 670),
    4: spot(470, 660),
    5: spot(872, 520),
    6: spot(166, 520),
    7: spot(316, 640),
    8: spot(812, 340),
    9: spot(652, 590),
    10: spot(204, 384),
    11: spot(690, 250),
    12: { at: spot(590, 404), size: [110, 100], painted: true },
  },
  last: [sprite('counts=counts', { at: spot(330, 410) })],
});
