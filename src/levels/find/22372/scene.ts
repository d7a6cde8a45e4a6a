import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22372,
  level,
  texts,
  scenery: [
    sprite('off=tv1', { at: spot(740, 230) }),
    sprite('tv=tv2', { at: spot(740, 230), active: false }),
    node('smoveNodeTV', { at: spot(740, 230), size: [240, 170] }),
    sprite('3=13', { at: spot(250, 670) }),
    actor('grandma', spot(500, 724), { scale: 0.86 }),
  ],
  finds: {
    1: spot(190, 250),
    11: spot(330, 196),
    4: spot(360, 610),
    3: { at: spot(250, 670), painted: true, size: [90, 80], mark: { at: spot(548, 580), size: [110, 110] } },
    5: spot(640, 500),
    6: spot(574, 610),
    7: spot(690, 660),
    8: spot(140, 600),
    9: spot(370, 480),
    10: spot(820, 670),
    12: spot(500, 170),
    2: { at: spot(740, 226), hidden: true },
  },
  things: { smoveNode: { picture: 'cloud', at: spot(650, 494) } },
  last: [sprite('wrapped=wrapped', { at: spot(740, 230) })],
});
