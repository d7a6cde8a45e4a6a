import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20918,
  level,
  texts,
  scenery: [
    sprite('12=thing12', { at: spot(420, 440), active: false }),
    sprite('sofa=101_touchShowNode', { at: spot(340, 460) }),
    actor('cat', spot(620, 700)),
    actor('dog', spot(470, 706)),
  ],
  finds: {
    1: spot(552, 676),
    2: spot(250, 640),
    3: spot(120, 640),
    4: spot(700, 560),
    5: spot(860, 470),
    6: spot(360, 700),
    7: spot(250, 560),
    8: spot(720, 690),
    9: spot(684, 380),
    10: spot(840, 650),
    11: spot(560, 420),
    12: { at: spot(420, 420), size: [120, 160], painted: true },
  },
});
