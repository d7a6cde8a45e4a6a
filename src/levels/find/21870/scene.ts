import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21870,
  level,
  texts,
  scenery: [
    actor('chengNuo', spot(462, 694), { scale: 0.8 }),
    actor('yanLi', spot(628, 694), { scale: 0.8 }),
    sprite('opened=opened', { at: spot(930, 545), ownOrigin: true, active: false }),
  ],
  finds: {
    3: spot(285, 412),
    4: spot(362, 506),
    5: spot(694, 384),
    6: spot(758, 392),
    7: spot(900, 152),
    8: spot(476, 254),
    9: spot(752, 640),
    10: spot(290, 190),
    11: spot(290, 646),
    12: { at: spot(96, 424), angle: 12 },
    13: spot(800, 474),
    14: spot(930, 430),
  },
  things: { '101_touchShowNode': { picture: 'curtain', at: spot(476, 200) } },
  last: [sprite('supper=supper', { at: spot(700, 560) })],
});
