import { actor, placeScene, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const six = (from: number) => [0, 1, 2, 3, 4, 5].map((i) => from + i);

export default placeScene({
  id: -23455,
  level,
  texts,
  scenery: [
    thing('doorLeft', spot(350, 294)),
    thing('doorRight', spot(650, 294)),
    ...Array.from({ length: 6 }, (_, i) => standing(`peep${i}`, spot(0, 0), { active: false })),
    thing('lockersLeft', spot(100, 306)),
    thing('lockersRight', spot(900, 306)),
    standing('bench', spot(500, 640)),
  ],
  front: [
    actor('counts', spot(336, 774), { scale: 1.04, active: false }),
    standing('dropped', spot(470, 776), { active: false }),
  ],
  innocent: [thing('cloth', spot(628, 572)), thing('plate', spot(394, 684), { angle: 14 })],
  owners: {
    node_1: { figure: 'boss', at: [290, 704], scale: 0.86, wears: six(38) },
    node_2: { figure: 'grandpa', at: [480, 660], scale: 0.78, wears: six(44) },
    node_3: { figure: 'hao', at: [724, 692], scale: 0.8, wears: six(50) },
  },
});
