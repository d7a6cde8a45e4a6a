import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20788,
  level,
  texts,
  scenery: [
    sprite('leaf=leaf', { at: spot(835, 526), ownOrigin: true }),
    actor('duanAn', spot(628, 668), { scale: 0.86, z: 1 }),
    sprite('table=table', { at: spot(470, 580), ownOrigin: true, z: 1 }),
    sprite('lamp=lamp', { at: spot(532, 394), ownOrigin: true, z: 2 }),
    sprite('swan=swan', { at: spot(364, 572), ownOrigin: true, z: 1 }),
    sprite('chouti=chouti', { at: spot(470, 656), ownOrigin: true, z: 1 }),
    sprite('chouti2=chouti2', { at: spot(470, 656), ownOrigin: true, z: 1, active: false }),
  ],
  innocent: [
    sprite('deckChair=deckChair', { at: spot(560, 254), ownOrigin: true }),
    sprite('ticket=ticket', { at: spot(696, 250) }),
  ],
  finds: {
    10: { at: spot(224, 400), touch: spot(224, 330), size: [110, 220] },
    9: { at: spot(706, 396), z: 2 },
    2: spot(262, 142),
    7: { at: spot(224, 652), z: 2 },
    8: { at: spot(224, 566), z: 2 },
    4: spot(780, 350),
    5: { at: spot(496, 552), z: 2 },
    3: { at: spot(634, 552), z: 2 },
    6: { at: spot(566, 540), z: 2 },
    1: spot(766, 674),
    11: spot(776, 576),
    12: { at: spot(470, 650), hidden: true, z: 2 },
  },
  last: [
    sprite('holiday=holiday', { at: spot(556, 266), ownOrigin: true }),
    sprite('lampRight=lampRight', { at: spot(722, 384), ownOrigin: true, z: 2 }),
    actor('cleaner', spot(836, 660), { scale: 0.88, z: 2 }),
    sprite('cuffs=cuffs', { at: spot(774, 464), z: 2 }),
    sprite('swans=swans', { at: spot(920, 716), ownOrigin: true, z: 2 }),
  ],
});
