import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21861,
  level,
  texts,
  scenery: [
    sprite('12=thing12', { at: spot(890, 600), active: false }),
    sprite('yizi=yizi', { at: spot(884, 590) }),
    node('smoveNode', { at: spot(884, 590), size: [150, 200] }),
    actor('dentist', spot(110, 724), { scale: 0.74 }),
  ],
  last: [sprite('lens=lens', { at: spot(800, 474) })],
  finds: {
    1: spot(292, 336),
    2: spot(420, 306),
    3: spot(584, 300),
    4: spot(722, 336),
    5: spot(586, 540),
    6: spot(354, 596),
    7: spot(700, 590),
    8: spot(236, 470),
    9: spot(500, 340),
    10: spot(462, 640),
    11: spot(640, 430),
    12: { at: spot(890, 600), size: [110, 150], painted: true },
  },
});
