import { actor, findScene, node, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level, { SEALED } from './index.ts';
import texts from './texts.ts';

/** On the thing, and in sight. */
const SEALS = {
  1: spot(330, 672),
  3: spot(766, 372),
  4: spot(222, 652),
  5: spot(505, 496),
  7: spot(628, 662),
} as const;

export default findScene({
  id: -20917,
  level,
  texts,
  scenery: [
    standing('curtains', spot(0, 0)),
    actor('yanLi', spot(516, 560), { scale: 1.05 }),
    actor('sorry', spot(380, 560), { scale: 1.05, active: false }),
    standing('sofa', spot(500, 690)),
    standing('thread', spot(0, 0)),
    standing('plant', spot(88, 600)),
  ],
  innocent: [
    actor('dog', spot(650, 530), { scale: 1.5 }),
    actor('cat', spot(350, 530), { scale: 1.5 }),
    thing('chewed', spot(558, 664)),
    thing('hole', spot(170, 180)),
    thing('bone', spot(782, 512)),
    node('prints', { at: spot(584, 610), size: [230, 66] }),
  ],
  finds: {
    1: spot(342, 680),
    2: spot(226, 530),
    3: spot(806, 370),
    4: spot(206, 640),
    5: spot(505, 512),
    6: spot(252, 250),
    7: spot(628, 646),
    8: spot(454, 640),
    9: spot(90, 620),
    10: spot(945, 226),
    11: { at: spot(748, 626), hidden: true },
    12: spot(786, 176),
  },
  things: { rags: { picture: 'rags', at: spot(748, 640) } },
  front: [
    thing('ink', spot(484, 398)),
    standing('trail', spot(0, 0)),
    ...SEALED.map((id) => sprite(`seal=seal${id}`, { at: SEALS[id] })),
    sprite('seal=sealTrue', { at: spot(578, 680), scale: 0.62 }),
    actor('guilty', spot(622, 716), { scale: 2, active: false }),
    actor('saint', spot(622, 409), { scale: 1.6, active: false }),
  ],
});
