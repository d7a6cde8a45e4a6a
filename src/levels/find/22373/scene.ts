import { actor, breathing, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22373,
  level,
  texts,
  scenery: [
    sprite('door=door', { at: spot(880, 360), active: false }),
    sprite('men=men', { at: spot(880, 360) }),
    node('smoveNode', { at: spot(880, 380), size: [150, 260] }),
    sprite('chouti2=chouti2', { at: spot(112, 480), active: false }),
    sprite('bear=bear', { at: spot(560, 420) }, breathing(4)),
    actor('maid', spot(330, 724), { scale: 0.8 }),
  ],
  finds: {
    4: spot(690, 640),
    5: spot(560, 250),
    6: spot(200, 676),
    7: { at: spot(112, 490), hidden: true },
    8: { at: spot(880, 350), hidden: true },
    10: spot(480, 676),
    11: spot(600, 560),
    12: spot(252, 440),
    13: spot(110, 404),
    14: spot(420, 150),
    15: spot(700, 150),
    16: spot(430, 400),
  },
  things: { smoveNode2: { picture: 'chouti1', at: spot(112, 480) } },
  last: [sprite('second=second', { at: spot(570, 560) })],
});
