import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21032,
  level,
  texts,
  scenery: [
    actor('yanLi', spot(500, 640), { scale: 0.78 }),
    sprite('window2=window2', { at: spot(330, 620), active: false }),
    sprite('window=window', { at: spot(330, 620) }),
    sprite('trash2=trash2', { at: spot(790, 640), active: false }),
    sprite('trash=trash', { at: spot(790, 640) }),
  ],
  finds: {
    1: { at: spot(640, 160), hidden: true },
    2: { at: spot(330, 630), hidden: true },
    3: spot(190, 430),
    4: { at: spot(790, 576), hidden: true },
    5: spot(176, 560),
    6: spot(330, 290),
    7: spot(640, 470),
    8: spot(880, 300),
    9: spot(340, 440),
    10: spot(650, 640),
    11: spot(900, 520),
    12: spot(770, 440),
  },
  things: { cloud: { picture: 'cloud', at: spot(640, 160) } },
  last: [sprite('cloud=cloudBack', { at: spot(300, 190), scale: 1.5 })],
});
