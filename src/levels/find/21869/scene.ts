import { actor, closeUp, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21869,
  level,
  texts,
  scenery: [actor('heManyi', spot(656, 724), { scale: 0.84 })],
  finds: {
    4: spot(230, 664),
    5: spot(430, 490),
    6: spot(700, 650),
    7: spot(120, 404),
    10: spot(246, 430),
    11: spot(560, 170),
    13: spot(380, 650),
    8: { at: spot(880, 330), hidden: true },
    14: spot(770, 400),
    15: spot(830, 680),
    16: spot(330, 200),
    12: spot(100, 600),
  },
  last: [sprite('line=line', { at: spot(440, 300) })],
  things: { smoveNode: { picture: 'haibao', at: spot(880, 330) } },
  above: [
    closeUp('sandView', sprite('sandNear=sandNear')),
    closeUp('node_show', sprite('view=view'), node('xian', { at: [0, 18], size: [430, 90] })),
  ],
});
