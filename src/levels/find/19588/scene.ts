/*
 * Places the pictures of the level and gives them the names by which the rules in index.ts reach
 * them. HOLES is read twice, for the mounds, named di1, di2 and so on, and for the hidden finds
 * beneath them, so moving a hole there moves both. The last scene is laid out separately, in
 * screen positions.
 */
import { actor, findScene, lastScene, node, screenSpot, spot, sprite, type XY } from '../../../common/find/index.ts';
import { HOLES, SHOVEL } from './holes.ts';
import level from './index.ts';
import texts from './texts.ts';

/** They hang over everybody's head. */
const CONES: readonly XY[] = [
  [352, 700],
  [620, 680],
  [204, 890],
  [372, 920],
  [640, 920],
  [800, 890],
];

/**
 * The holes are spread into finds first and use none of the ids written out below them; a repeated
 * id would replace the hole's entry. The cross at (764, 672) marks hole 12 at (768, 648) but is
 * written by hand, so it does not follow when that hole moves.
 */
export default findScene({
  id: -19588,
  level,
  texts,
  scenery: [
    ...Object.entries(HOLES).map(([id, at]) => sprite(`mound${id}=di${id}`, { at })),
    actor('ranger', spot(292, 310), { scale: 0.53 }),
    actor('reader', spot(292, 310), { scale: 0.53, active: false }),
    sprite('hatful=hatful', { at: spot(292, 116) }),
    actor('squirrel', spot(684, 318), { scale: 0.68 }),
  ],
  innocent: [
    node('tree', { at: spot(500, 470), size: [72, 270] }),
    sprite('sprout=sprout', { at: spot(196, 262) }),
    sprite('shells=shells', { at: spot(90, 420) }),
    sprite('sweets=sweets', { at: spot(590, 650) }),
    actor('mole', spot(204, 690), { scale: 0.84 }),
  ],
  finds: {
    ...Object.fromEntries(Object.entries(HOLES).map(([id, at]) => [id, { at, hidden: true }])),
    3: spot(470, 240),
    5: { at: spot(292, 209), size: [100, 84], painted: true },
    8: spot(902, 160),
    9: spot(900, 350),
    10: spot(762, 512),
    11: spot(500, 148),
  },
  front: [sprite('cross=cross', { at: spot(764, 672), active: false })],
  things: { shovel: { picture: 'shovel', at: SHOVEL } },
  above: [
    lastScene(
      'grown',
      ...CONES.map(([x, y], i) => sprite(`cone=cone${i}`, { at: screenSpot(x, y), scale: 1.3 })),
      sprite('shell=shell', { at: screenSpot(500, 1180), ownOrigin: true, scale: 1.24 }),
      sprite('tag=tag', { at: screenSpot(482, 1272), scale: 1.2 }),
      actor('hit', screenSpot(226, 1290), { scale: 0.86 }),
      sprite('fallen=fallen', { at: screenSpot(226, 946), angle: 78, scale: 1.2 }),
      actor('found', screenSpot(736, 1326), { scale: 1.24 }),
    ),
  ],
});
