import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22376,
  level,
  texts,
  scenery: [
    sprite('men1=men1', { at: spot(500, 430) }),
    sprite('men2=men2', { at: spot(500, 430), active: false }),
    node('smoveNode', { at: spot(500, 440), size: [210, 300] }),
    actor('duanAn', spot(250, 716), { scale: 0.8 }),
  ],
  finds: {
    1: spot(500, 650),
    2: spot(720, 650),
    3: spot(660, 560),
    4: spot(796, 470),
    5: spot(160, 470),
    6: spot(372, 660),
    7: spot(880, 650),
    8: spot(90, 640),
    9: spot(500, 190),
    10: spot(340, 250),
    11: spot(640, 330),
    12: { at: spot(500, 470), hidden: true },
  },
  last: [sprite('neighbours=neighbours', { at: spot(720, 744), ownOrigin: true })],
});
