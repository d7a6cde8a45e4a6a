import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20482,
  level,
  texts,
  scenery: [
    actor('keeper', spot(500, 566), { scale: 0.66 }),
    sprite('zhuozi=zhuozi', { at: spot(500, 506) }),
    sprite('boli=boli', { at: spot(500, 360) }),
    sprite('paizi=paizi', { at: spot(812, 330) }),
    actor('calf', spot(836, 560), { scale: 0.7 }),
    sprite('tong=tong', { at: spot(160, 664) }),
    sprite('tongkai=tongkai', { at: spot(160, 664), active: false }),
  ],
  finds: {
    1: spot(322, 430),
    2: spot(640, 196),
    3: spot(372, 236),
    4: spot(196, 420),
    5: spot(570, 664),
    6: spot(690, 330),
    7: spot(486, 158),
    8: spot(664, 520),
    9: { at: spot(160, 610), hidden: true },
    10: spot(420, 622),
    11: spot(912, 250),
    12: spot(290, 640),
  },
  last: [sprite('blank=blank', { at: spot(812, 290) })],
});
