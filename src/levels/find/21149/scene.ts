import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21149,
  level,
  texts,
  scenery: [
    actor('clerk', spot(478, 716), { scale: 0.82 }),
    sprite('window2=window2', { at: spot(250, 420), active: false }),
    sprite('window=window', { at: spot(250, 420) }),
    sprite('trash2=trash2', { at: spot(176, 640), active: false }),
    sprite('trash=trash', { at: spot(176, 640) }),
    actor('master', spot(880, 560), { scale: 0.7 }),
    sprite('tan=tan', { at: spot(872, 540) }),
  ],
  finds: {
    1: { at: spot(380, 150), hidden: true },
    2: { at: spot(250, 410), hidden: true },
    3: spot(790, 440),
    4: { at: spot(176, 580), hidden: true },
    5: spot(670, 470),
    6: spot(110, 480),
    7: spot(640, 190),
    8: spot(640, 330),
    9: spot(716, 660),
    10: spot(320, 650),
    11: spot(380, 520),
    12: spot(600, 640),
  },
  last: [sprite('drizzle=drizzle', { at: spot(478, 318) })],
  things: { cloud: { picture: 'cloud', at: spot(380, 150) } },
});
