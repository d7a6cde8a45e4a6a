import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: 3056,
  level,
  texts,
  things: Array.from({ length: 9 }, (_, i) =>
    sprite(`load${i + 1}=load${i + 1}`, {
      at: spot(594 + (i % 3) * 30, 690 - Math.floor(i / 3) * 46),
      ownOrigin: true,
      active: false,
    }),
  ),
  people: {
    node_bf: { at: spot(516, 612), scale: 0.74 },
    node_lvcha: { at: spot(330, 716) },
    node_gf: { at: spot(724, 716) },
  },
  front: [
    sprite('empty=empty1', { at: spot(412, 690) }),
    sprite('empty=empty2', { at: spot(452, 712), angle: 84 }),
    sprite('empty=empty3', { at: spot(404, 738), angle: -78 }),
    sprite('coin=coin', { at: spot(476, 676), active: false }),
    sprite('lizard=lizard', { at: spot(388, 524), active: false }),
    sprite('cap=cap', { active: false }),
  ],
});
