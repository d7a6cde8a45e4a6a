import { actor, placeScene, spot, sprite, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24265,
  level,
  texts,
  places: { 2: [318, 360, 2], 10: [592, 560, 3] },
  owners: {
    node_1: { figure: 'chang', at: [264, 690], scale: 0.8, wears: [1, 3, 4, 5] },
    node_2: { figure: 'zhi', at: [500, 690], scale: 0.8, wears: [6, 7, 8, 9] },
    node_3: { figure: 'long', at: [736, 690], scale: 0.8, wears: [11, 12, 13, 14, 15] },
  },
  front: [
    actor('guard', spot(612, 650), { scale: 0.9, z: 0, active: false }),
    thing('sb', spot(592, 560), [96, 96], { active: false, z: 6 }),
    sprite('smoke=smoke', { at: spot(500, 560), active: false, z: 8 }),
  ],
});
