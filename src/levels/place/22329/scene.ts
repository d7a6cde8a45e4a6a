/*
 * Lays out the yard, its two owners and the closing picture for the rules in index.ts. The names
 * are the link between them: its steps look up heap2, heap3, spilt1, spilt2, mover and lane, so
 * renaming one here breaks a step there.
 */
import { actor, lastScene, placeScene, screenSpot, spot, standing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Each id in ITEMS appears once, either in places or in an owner's wears: 54, 46 and 57 are worn
 * from the start and so have no place. The two sides stop at 498 and 502, which keeps them from
 * overlapping.
 */
export default placeScene({
  id: -22329,
  level,
  texts,
  places: {
    41: [240, 523],
    53: [178, 478, 2],
    55: [290, 466, 0],
    58: [228, 458, 1],
    50: [240, 636, 2],
    49: [240, 570, 2],
    60: [334, 672, 3],
    45: [440, 680, 3],
    51: [752, 506],
    56: [752, 412, 1],
    42: [706, 440, 2],
    43: [796, 436, 2],
    52: { at: [752, 672, 2], as: 'stood' },
    47: [752, 594, 3],
  },
  owners: {
    node_1: { figure: 'man', at: [354, 640], scale: 0.76, wears: [54], side: [0, 498], bubble: 380 },
    node_2: { figure: 'woman', at: [652, 640], scale: 0.76, wears: [46, 57], side: [502, 1000], bubble: 380 },
  },
  scenery: [standing('spilt1', spot(256, 664), { scale: 0.94 }), standing('spilt2', spot(752, 664), { scale: 0.94 })],
  innocent: [
    ...['heap', 'heap2', 'heap3'].map((row) => standing(row, spot(500, 630), { scale: 0.94 })),
    actor('mover', spot(504, 684), { scale: 1 }),
    standing('plasters', spot(612, 700), { z: 3 }),
  ],
  above: [
    lastScene(
      'lane',
      standing('tower', screenSpot(528, 1270)),
      actor('queen', screenSpot(528, 984), { scale: 0.84 }),
      actor('pulls', screenSpot(236, 1300), { scale: 0.84 }),
      standing('rope', screenSpot(196, 1160)),
      actor('pushes', screenSpot(792, 1300), { scale: 0.92 }),
    ),
  ],
});
