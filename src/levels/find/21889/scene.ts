import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21889,
  level,
  texts,
  scenery: [
    actor('jiaHao', spot(476, 640), { scale: 0.8 }),
    actor('zhongLi', spot(620, 650), { scale: 0.78 }),
    sprite('wa=img_wa', { at: spot(330, 660), active: false }),
    sprite('bag=img_bag_close', { at: spot(330, 660) }),
  ],
  finds: {
    1: spot(480, 190),
    2: spot(236, 440),
    3: spot(540, 686),
    4: spot(760, 440),
    5: { at: spot(330, 640), hidden: true },
    6: spot(180, 650),
    7: { at: spot(790, 664), hidden: true },
    8: spot(330, 300),
    9: spot(108, 560),
    10: spot(900, 420),
    11: spot(366, 520),
    12: spot(690, 290),
  },
  front: [
    node('102', { at: spot(330, 640), size: [110, 100] }),
    sprite('laji=img_laji', { at: spot(796, 660) }),
    node('101', { at: spot(796, 660), size: [140, 110] }),
  ],
  last: [sprite('straw=straw', { at: spot(500, 390), ownOrigin: true })],
});
