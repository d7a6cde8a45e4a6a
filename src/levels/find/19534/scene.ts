import { actor, bubbleOf, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -19534,
  level,
  texts,
  scenery: [
    sprite('xiangkai=xiangkai', { at: spot(690, 650), active: false }),
    sprite('xiang=xiang', { at: spot(690, 650) }),
    actor('rabbit', spot(500, 640), { scale: 0.9 }),
  ],
  finds: {
    1: spot(196, 470),
    2: { at: spot(690, 590), hidden: true },
    3: spot(316, 636),
    4: spot(372, 250),
    5: spot(510, 252),
    6: spot(216, 274),
    7: spot(330, 520),
    8: { at: spot(876, 560), hidden: true },
    9: spot(160, 640),
    10: spot(640, 250),
    11: spot(700, 480),
    12: spot(900, 300),
  },
  front: [
    sprite('bu=bu', { at: spot(876, 560) }),
    bubbleOf('玉兔:woman', spot(500, 390), { name: 'nodeTalk', tail: 0, size: [440, 100] }),
  ],
  last: [sprite('overcast=overcast', { at: spot(500, 390), ownOrigin: true })],
});
