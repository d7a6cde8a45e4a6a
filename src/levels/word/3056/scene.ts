import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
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
    node_bf: { at: spot(520, 640), scale: 0.72 },
    node_lvcha: { at: spot(324, 734) },
    node_gf: { at: spot(724, 690) },
  },
  above: [
    lastScene(
      'downhill',
      actor('struggles', screenSpot(756, 1300), { scale: 1.05 }),
      actor('carries', screenSpot(420, 1320), { scale: 1.3 }),
      standing('freight', screenSpot(432, 812)),
    ),
  ],
  front: [
    sprite('empty=empty1', { at: spot(412, 690) }),
    sprite('empty=empty2', { at: spot(452, 712), angle: 84 }),
    sprite('empty=empty3', { at: spot(404, 738), angle: -78 }),
    sprite('coin=coin', { at: spot(476, 676), active: false }),
    sprite('lizard=lizard', { at: spot(388, 524), active: false }),
    sprite('cap=cap', { active: false }),
  ],
});
