import { actor, closeUp, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21874,
  level,
  texts,
  scenery: [
    sprite('bagClosed=img_close', { at: spot(250, 650) }),
    sprite('bagOpen=img_open', { at: spot(250, 650), active: false }),
    actor('dad', spot(450, 716), { scale: 0.86 }),
    actor('anjing', spot(640, 716), { scale: 0.9 }),
  ],
  finds: {
    1: { at: spot(460, 560), size: [80, 90], painted: true },
    2: spot(860, 640),
    3: { at: spot(690, 180), hidden: true },
    4: spot(740, 660),
    5: { at: spot(752, 330), size: [180, 130], painted: true },
    6: { at: spot(250, 630), hidden: true },
    7: spot(346, 470),
    8: spot(100, 640),
    9: spot(452, 190),
    10: spot(544, 660),
  },
  taps: [],
  last: [sprite('plugged=plugged', { at: spot(452, 190), ownOrigin: true })],
  things: {
    node_wall: { picture: 'wall', at: spot(690, 180) },
    img_lingdai: { picture: '1', at: spot(460, 560) },
    '101_touchShowNode': { at: spot(250, 650), size: [130, 110] },
  },
  above: [
    closeUp(
      'node_show',
      sprite('tvBig=img_tv', { active: false }),
      sprite('phoneBig=img_phone', { active: false }),
      sprite('saveBig=img_save', { active: false }),
    ),
  ],
});
