import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20939,
  level,
  texts,
  scenery: [
    actor('yueLao', spot(420, 610), { scale: 0.8 }),
    actor('auntie', spot(872, 600), { scale: 0.72 }),
    sprite('tan=tan', { at: spot(862, 560) }),
    sprite('12=thing12', { at: spot(610, 430), active: false }),
    sprite('denglong=denglong', { at: spot(610, 420) }),
  ],
  finds: {
    1: spot(180, 654),
    2: spot(236, 196),
    3: spot(406, 664),
    4: spot(190, 548),
    5: spot(470, 236),
    6: spot(180, 424),
    7: spot(380, 122),
    8: spot(620, 596),
    9: spot(640, 668),
    10: spot(700, 250),
    11: spot(200, 310),
    12: { at: spot(610, 430), size: [150, 110], painted: true },
  },
});
