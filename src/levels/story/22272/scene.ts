import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22272,
  level,
  texts,
  scenery: [
    sprite('throne=throne', { at: spot(446, 640), ownOrigin: true }),
    sprite('stool=stool', { at: spot(676, 716), ownOrigin: true }),
  ],
  finds: {
    1: spot(250, 452),
    2: spot(690, 318),
    3: spot(226, 148),
    4: { at: spot(678, 178), hidden: true },
    5: { at: spot(886, 262), hidden: true },
    6: { at: spot(900, 434), hidden: true },
    7: spot(784, 512),
    8: spot(446, 506),
    9: spot(280, 690),
    10: { at: spot(376, 160), hidden: true },
    11: { at: spot(508, 186), hidden: true },
    12: spot(944, 572),
  },
  front: [actor('landlady', spot(74, 722), { scale: 0.8 }), actor('god', spot(676, 716), { scale: 0.94 })],
  things: {
    crack: { picture: 'crack', at: spot(678, 178) },
    '13_moveShowNode': { picture: 'curtain', at: spot(430, 176) },
    '5_moveShowNode': { picture: 'bathDoor', at: spot(900, 358) },
  },
});
