import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import { HOLES, SHOVEL } from './holes.ts';
import level from './index.ts';
import texts from './texts.ts';

/** They hang over everybody's head. */
const CONES = [198, 402, 598, 700, 802];

export default findScene({
  id: -19588,
  level,
  texts,
  scenery: [
    ...Object.entries(HOLES).map(([id, at]) => sprite(`mound${id}=di${id}`, { at })),
    actor('ranger', spot(292, 310), { scale: 0.53 }),
    actor('reader', spot(292, 310), { scale: 0.53, active: false }),
    sprite('hatful=hatful', { at: spot(292, 116) }),
    actor('squirrel', spot(722, 316), { scale: 0.76 }),
    sprite('flying=flying', { at: spot(424, 118), scale: 0.8 }),
  ],
  innocent: [
    node('tree', { at: spot(500, 470), size: [72, 270] }),
    sprite('sprout=sprout', { at: spot(196, 262) }),
    sprite('shells=shells', { at: spot(208, 400) }),
    sprite('sweets=sweets', { at: spot(590, 650) }),
    actor('mole', spot(204, 690), { scale: 0.84 }),
  ],
  finds: {
    ...Object.fromEntries(Object.entries(HOLES).map(([id, at]) => [id, { at, hidden: true }])),
    3: spot(470, 240),
    5: { at: spot(292, 209), size: [100, 84], painted: true },
    8: spot(794, 112),
    9: spot(900, 350),
    10: spot(800, 520),
    11: spot(500, 148),
  },
  front: [sprite('cross=cross', { at: spot(764, 672), active: false })],
  things: { shovel: { picture: 'shovel', at: SHOVEL } },
  last: [
    sprite('hollow=hollow', { at: spot(500, 660), ownOrigin: true }),
    sprite('shell=shell', { at: spot(500, 640), ownOrigin: true }),
    sprite('tag=tag', { at: spot(500, 716) }),
    sprite('boughs=boughs', { at: spot(0, 0), ownOrigin: true }),
    actor('found', spot(680, 786), { scale: 1.06 }),
    actor('hit', spot(292, 312), { scale: 0.54 }),
    sprite('fallen=fallen', { at: spot(292, 96), angle: 78 }),
    ...CONES.map((x, i) => sprite(`cone=cone${i}`, { at: spot(x, 180 + (i % 2) * 16), scale: 1.2 })),
  ],
});
