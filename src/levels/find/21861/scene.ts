import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21861,
  level,
  texts,
  scenery: [
    sprite('12=thing12', { at: spot(846, 600), active: false }),
    sprite('yizi=yizi', { at: spot(840, 590) }),
    node('smoveNode', { at: spot(840, 590), size: [150, 200] }),
    actor('dentist', spot(150, 724), { scale: 0.74 }),
  ],
  finds: {
    1: spot(330, 250),
    2: spot(470, 214),
    3: spot(620, 210),
    4: spot(726, 270),
    5: spot(560, 470),
    6: spot(380, 560),
    7: spot(660, 560),
    8: spot(280, 470),
    9: spot(450, 420),
    10: spot(500, 640),
    11: spot(740, 440),
    12: { at: spot(846, 600), size: [110, 150], painted: true },
  },
});
