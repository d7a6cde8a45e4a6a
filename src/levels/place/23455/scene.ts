/*
 * Places three men before two sliding doors, with what is behind them kept inactive until index.ts
 * shows it. The peepholes stand at (0, 0) because their pictures are already cut out in scene
 * coordinates; any other spot would shift them against the pool. Their number must equal PEEPHOLES
 * in index.ts.
 */
import { actor, placeScene, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Lists a man's garment ids: six(38) gives 38 to 43, matching FROM and the numbered sets.
 */
const six = (from: number) => [0, 1, 2, 3, 4, 5].map((i) => from + i);

export default placeScene({
  id: -23455,
  level,
  texts,
  scenery: [
    thing('doorLeft', spot(350, 294)),
    thing('doorRight', spot(650, 294)),
    ...Array.from({ length: 3 }, (_, i) => standing(`peep${i}`, spot(0, 0), { active: false })),
    thing('lockersLeft', spot(100, 306)),
    thing('lockersRight', spot(900, 306)),
    standing('bench', spot(500, 664)),
  ],
  front: [
    actor('counts', spot(300, 776), { scale: 0.98, active: false }),
    actor('leads', spot(492, 690), { scale: 0.68, active: false }),
    standing('dropped', spot(440, 776), { active: false }),
  ],
  innocent: [thing('cloth', spot(620, 592)), thing('plate', spot(618, 680), { angle: 14 })],
  owners: {
    node_1: { figure: 'boss', at: [272, 706], scale: 1, wears: six(38) },
    node_2: { figure: 'grandpa', at: [492, 690], scale: 0.98, wears: six(44) },
    node_3: { figure: 'hao', at: [726, 704], scale: 0.96, wears: six(50) },
  },
});
