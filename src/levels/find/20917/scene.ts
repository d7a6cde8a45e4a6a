/*
 * Places the living room, its finds, and the seals that lie on five of them. SEALED from the rules
 * says which finds get one and SEALS says where, so the two must name the same ids. The sprites
 * are called seal1, seal3 and so on, because the rules move and hide them by these names.
 */
import { actor, findScene, node, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level, { SEALED } from './index.ts';
import texts from './texts.ts';

/** On the thing, and in sight. */
const SEALS = {
  1: spot(70, 664),
  3: spot(766, 372),
  4: spot(924, 662),
  5: spot(505, 496),
  7: spot(566, 664),
} as const;

/**
 * Find 11 starts hidden at nearly the same place as the rags, which bare it. The inactive three,
 * sorry, guilty and saint, wait for the closing, which hides the first cast and shows them. The
 * node for the prints has no picture of its own: it gives the painted trail something to touch.
 */
export default findScene({
  id: -20917,
  level,
  texts,
  scenery: [
    standing('curtains', spot(0, 0)),
    actor('yanLi', spot(508, 536), { scale: 1.05 }),
    actor('sorry', spot(380, 560), { scale: 1.05, active: false }),
    standing('sofa', spot(500, 690)),
    standing('thread', spot(0, 0)),
    standing('plant', spot(80, 556)),
  ],
  innocent: [
    actor('dog', spot(664, 532), { scale: 1.62 }),
    actor('cat', spot(338, 532), { scale: 1.62 }),
    thing('chewed', spot(224, 656)),
    thing('hole', spot(126, 186)),
    thing('bone', spot(796, 522)),
    node('prints', { at: spot(584, 610), size: [230, 66] }),
  ],
  finds: {
    1: spot(82, 672),
    2: spot(226, 530),
    3: spot(806, 370),
    4: spot(910, 650),
    5: spot(505, 512),
    6: spot(247, 222),
    7: spot(566, 648),
    8: spot(388, 644),
    9: spot(80, 574),
    10: spot(945, 226),
    11: { at: spot(748, 626), hidden: true },
    12: spot(774, 170),
  },
  things: { rags: { picture: 'rags', at: spot(748, 640) } },
  front: [
    thing('ink', spot(483, 389)),
    standing('trail', spot(0, 0)),
    ...SEALED.map((id) => sprite(`seal=seal${id}`, { at: SEALS[id] })),
    sprite('seal=sealTrue', { at: spot(246, 668), scale: 0.56 }),
    actor('guilty', spot(622, 716), { scale: 2, active: false }),
    actor('saint', spot(622, 409), { scale: 1.6, active: false }),
  ],
});
