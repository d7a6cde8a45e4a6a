import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21295,
  level,
  texts,
  scenery: [
    sprite('guizi2=guizi2', { at: spot(880, 566), active: false }),
    actor('grandpa', spot(432, 716), { scale: 0.82 }),
    actor('heManyi', spot(588, 712), { scale: 0.82 }),
  ],
  finds: {
    1: spot(244, 398),
    2: spot(728, 656),
    3: spot(766, 380),
    4: spot(670, 150),
    5: spot(264, 676),
    6: spot(330, 566),
    7: { at: spot(880, 590), hidden: true },
    8: spot(430, 330),
    9: spot(690, 408),
    10: spot(330, 404),
    11: spot(100, 590),
    12: spot(196, 590),
  },
  things: { guizi1: { picture: 'guizi1', at: spot(880, 566) } },
});
