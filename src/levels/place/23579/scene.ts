import { actor, lastScene, node, placeScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import { WISHES } from './bids.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Two fronts under one roof: a ledge for the nest, and below it a window with the landlady in it. */
export default placeScene({
  id: -23579,
  level,
  texts,
  places: {
    34: [325, 284, 2],
    27: [325, 250, 3],
    31: [202, 292, 3],
    25: [444, 300, 3],
    36: [230, 232, 1],
    33: [330, 150, 1],
    30: [376, 292, 4],
    41: [404, 160, 1],
    28: [228, 150, 1],
    21: [325, 478, 5],
    35: [677, 284, 2],
    26: [677, 180, 1],
    23: [764, 232, 1],
    22: [788, 166, 1],
    24: [600, 308, 3],
    37: [534, 276, 3],
    42: [758, 296, 3],
    38: [677, 292, 4],
    29: [808, 286, 3],
    32: [677, 478, 5],
  },
  scenery: [
    node('left', { at: spot(250, 390), size: [498, 780] }),
    node('right', { at: spot(750, 390), size: [498, 780] }),
    standing('ledgeYan=ledge1', spot(325, 320)),
    standing('ledgeFang=ledge2', spot(677, 320)),
    actor('yan=wife1', spot(325, 686), { scale: 0.7 }),
    actor('fang=wife2', spot(677, 718), { scale: 0.7 }),
    standing('sill=sill1', spot(325, 574)),
    standing('sill=sill2', spot(677, 574)),
    standing('pot', spot(252, 576)),
    standing('abacus', spot(758, 576)),
  ],
  front: [
    actor('ma', spot(440, 706), { scale: 0.58, z: 6 }),
    thing('bike', spot(566, 622), { z: 6 }),
    standing('birds', spot(501, 224), { z: 6, scale: 0.6 }),
    standing('alone', spot(501, 224), { z: 6, scale: 0.6, active: false }),
    ...WISHES.map((_, i) => thing(`wish${i}`, spot(501, 126), { z: 7, scale: 0.92, active: i === 0 })),
  ],
  innocent: [
    thing('helmet', spot(520, 560), { z: 7 }),
    standing('straw1', spot(520, 560), { z: 8, active: false }),
    standing('straw2', spot(520, 560), { z: 8, active: false }),
    actor('settler', spot(526, 536), { z: 9, active: false }),
    thing('sparrow', spot(206, 548), { z: 6, scale: 0.7 }),
    thing('unit', spot(766, 652), { z: 1, scale: 0.6 }),
  ],
  above: [
    lastScene(
      'chosen',
      actor('maRuns', screenSpot(330, 1010), { scale: 0.56 }),
      thing('scooter', screenSpot(500, 960)),
      actor('home', screenSpot(580, 790)),
      actor('yanLoves', screenSpot(230, 1230)),
      actor('fangLoves', screenSpot(770, 1230)),
      standing('rope', screenSpot(500, 1290)),
    ),
  ],
});
