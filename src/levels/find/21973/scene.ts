import { actor, bubbleOf, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21973,
  level,
  texts,
  scenery: [
    sprite('inside=inside', { at: spot(846, 470) }),
    sprite('rocket=rocket', { at: spot(560, 350) }),
    actor('conductor', spot(370, 716), { scale: 0.8 }),
  ],
  finds: {
    1: { at: spot(560, 640), hidden: true },
    2: spot(216, 640),
    3: spot(470, 664),
    4: spot(150, 400),
    5: spot(712, 576),
    6: spot(660, 680),
    7: spot(246, 480),
    8: spot(790, 680),
    9: { at: spot(846, 500), hidden: true },
    10: spot(120, 590),
    11: spot(700, 450),
    12: spot(400, 220),
  },
  things: { 101: { picture: 'lever', at: spot(560, 560) }, 109: { picture: 'grip', at: spot(846, 540) } },
  front: [
    sprite('door=door', { at: spot(846, 470) }),
    bubbleOf('检票员:woman', spot(370, 330), { name: 'nodeTalk', tail: -10, size: [440, 100] }),
  ],
  last: [sprite('looksUp=looksUp', { at: spot(560, 236) })],
});
