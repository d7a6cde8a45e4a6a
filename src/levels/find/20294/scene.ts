import { actor, findScene, spot } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20294,
  level,
  texts,
  scenery: [
    actor('ghost', spot(230, 690), { scale: 0.8 }),
    actor('chief', spot(806, 696), { scale: 0.84 }),
    // His shadow lies behind him, what he holds before him.
    actor('living', spot(510, 690), { scale: 0.84, z: 1 }),
  ],
  finds: {
    1: spot(590, 692),
    2: spot(330, 190),
    3: spot(670, 180),
    4: spot(350, 470),
    5: spot(660, 640),
    6: spot(360, 670),
    7: { at: spot(620, 470), z: 2 },
    8: { at: spot(430, 540), z: 2 },
    9: { at: spot(566, 560), z: 2 },
    10: spot(500, 250),
    11: spot(700, 540),
    12: spot(110, 560),
  },
  last: [actor('pale', spot(510, 690), { scale: 0.84 })],
});
