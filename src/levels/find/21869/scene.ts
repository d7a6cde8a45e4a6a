/*
 * Lays out one level by handing findScene a single table of positions together with the level's
 * rules and texts. Pieces marked inactive or hidden are placed from the start, so a later change
 * of state needs no new coordinates. The names and find numbers are the handles by which the
 * solution's moves reach the pieces.
 */
import { actor, closeUp, findScene, node, painted, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Some positions are paired: smoveNode sits exactly on hidden find 8 at 898,240, so move both
 * together. Number-like keys enumerate in ascending order, so writing 8 after 13 and 12 last sets
 * no order.
 */
export default findScene({
  id: -21869,
  level,
  texts,
  scenery: [
    standing('blind', spot(519, 222)),
    standing('roll', spot(519, 90)),
    standing('chest', spot(216, 470)),
    standing('strait', spot(508, 262), { active: false }),
    thing('hole', spot(650, 214)),
    standing('bed', spot(660, 590)),
    thing('tide', spot(626, 672), { active: false }),
    standing('stool', spot(790, 510)),
    actor('clerk', spot(790, 456), { scale: 0.64 }),
    actor('watches', spot(796, 716), { scale: 0.8, active: false }),
  ],
  innocent: [thing('spring', spot(580, 298))],
  finds: {
    4: spot(204, 410),
    5: { at: spot(620, 450), hidden: true },
    6: painted(spot(288, 548), [90, 100]),
    7: spot(382, 322),
    10: spot(286, 316),
    11: spot(188, 220),
    13: spot(620, 660),
    8: { at: spot(898, 240), hidden: true },
    14: spot(732, 460),
    15: spot(908, 664),
    16: spot(644, 214),
    12: spot(496, 360),
  },
  things: {
    flat: { picture: 'flat', at: spot(621, 474) },
    bucket: { picture: 'bucket', at: spot(782, 620) },
    smoveNode: { picture: 'haibao', at: spot(898, 240) },
  },
  front: [actor('heManyi', spot(350, 1010), { scale: 1.5 })],
  last: [
    standing('breaker', spot(376, 716), { scale: 0.94 }),
    actor('surfer', spot(372, 532)),
    standing('foam', spot(364, 532), { scale: 0.94 }),
    actor('splasher', spot(662, 722), { scale: 0.86 }),
  ],
  above: [
    closeUp('sandView', sprite('sandNear=sandNear')),
    closeUp('node_show', sprite('view=view'), node('xian', { at: [0, -22], size: [300, 90] })),
  ],
});
