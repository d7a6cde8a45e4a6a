import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21887,
  level,
  texts,
  scenery: [actor('vampire', spot(470, 716), { scale: 0.88 }), actor('agent', spot(650, 716), { scale: 0.8 })],
  finds: {
    1: spot(610, 190),
    2: spot(330, 440),
    3: { at: spot(830, 580), hidden: true },
    4: spot(270, 660),
    5: spot(300, 190),
    6: spot(470, 170),
    7: spot(680, 672),
    8: spot(110, 420),
    9: spot(560, 690),
    10: spot(370, 560),
  },
  things: { '101_touchShowNode': { picture: 'curtain', at: spot(830, 500) } },
  taps: [node('img_close')],
  last: [sprite('reason=reason', { at: spot(810, 610) })],
});
