import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20788,
  level,
  texts,
  scenery: [
    sprite('chouti=chouti', { at: spot(112, 470) }),
    sprite('chouti2=chouti2', { at: spot(112, 470), active: false }),
    actor('duanAn', spot(446, 726), { scale: 0.84 }),
  ],
  finds: {
    1: spot(690, 664),
    2: spot(420, 190),
    3: spot(110, 404),
    4: spot(860, 420),
    5: spot(228, 400),
    6: spot(590, 660),
    7: spot(318, 490),
    8: spot(676, 356),
    9: spot(700, 180),
    10: spot(936, 600),
    11: spot(250, 660),
    12: { at: spot(112, 470), hidden: true },
  },
  last: [actor('cleaner', spot(790, 726), { scale: 0.92 })],
});
