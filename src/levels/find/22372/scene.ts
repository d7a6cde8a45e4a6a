import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22372,
  level,
  texts,
  scenery: [
    sprite('tv=tv', { at: spot(740, 230), active: false }),
    node('smoveNode', { at: spot(740, 230), size: [240, 170] }),
    actor('grandma', spot(500, 724), { scale: 0.86 }),
  ],
  finds: {
    1: spot(190, 250),
    2: spot(330, 196),
    3: spot(360, 610),
    4: spot(250, 670),
    5: spot(640, 500),
    6: spot(574, 610),
    7: spot(690, 660),
    8: spot(140, 600),
    9: spot(370, 480),
    10: spot(820, 670),
    11: spot(870, 520),
    12: spot(500, 170),
    13: { at: spot(740, 226), hidden: true },
  },
});
