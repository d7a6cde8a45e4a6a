/*
 * Builds the board: the sky, the cake in the layer of the guests, the lamps, the bar and inactive
 * templates for what is added during play. FriendsLevel finds its nodes by name: night for the
 * dusk, cake for the tint, lamp1 to lamp22 for the couples. The icons stay inactive, but it reads
 * the couples from their order.
 */
import {
  actor,
  backdrop,
  cutTo,
  lastScene,
  levelScene,
  node,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/machine/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Six and five on the tiers in turn, round their sides. */
const LAMPS = [
  [320, 354, 6],
  [158, 360, 5],
  [-4, 366, 6],
  [-166, 372, 5],
].flatMap(([y = 0, r = 0, count = 0]) =>
  Array.from({ length: count }, (_, i): [number, number] => {
    const x = ((i + 0.5) / count - 0.5) * 1.8;
    // Here y grows upwards, so what bulbAt adds is taken away. The first bulb is at about 639 on
    // the canvas, 236 above the cake's origin at 875, and 320 - 76 - 7.9 gives 236 too.
    return [x * r, y - 76 - Math.sqrt(1 - x * x) * 12];
  }),
);

/** The line with the clue stands above the first tier, not on it. */
const SIZE = 0.9;
/**
 * The cake's layer and the lamps both add it after scaling, so they move together.
 */
const DOWN = -22;

export default levelScene(
  {
    id: -22758,
    level,
    texts,
    props: {
      configs: ['11_1', '11_0', '11_1', '11_0'],
      closing: [cutTo('peace')],
    },
    above: [
      lastScene(
        'peace',
        standing('sleepers', screenSpot(500, 1240)),
        actor('payer', screenSpot(196, 1330), { scale: 0.8 }),
        actor('host', screenSpot(804, 1330), { scale: 0.8 }),
      ),
    ],
  },
  backdrop(),
  sprite('night=night', { opacity: 0 }),
  // Chairs behind a tier are hidden by its cloth, those before it stand on it.
  node('creatLayer', { at: [0, -4 + DOWN], scale: SIZE }, sprite('cake=cake', { at: [0, 4], ownOrigin: true, z: 0 })),
  ...LAMPS.map(([x, y], i) => sprite(`lamp=lamp${i + 1}`, { at: [x * SIZE, y * SIZE + DOWN], scale: SIZE })),
  actor('landlady', [-282, -462], { scale: 0.66 }),
  actor('zhongLi', [282, -462], { scale: 0.66 }),
  sprite('bar', { picture: 'common/tray', at: [0, -372], size: [330, 142] }),
  node(
    'groups',
    { at: [0, -372] },
    ...[-76, 76].map((x) =>
      node(
        'node_group',
        { at: [x, 0] },
        sprite('hole', { picture: 'common/slot-empty', size: [110, 106] }),
        node('pos'),
      ),
    ),
  ),
  node('topLayer'),
  node('touchLayer', { size: [750, 760], at: [0, 74] }),
  node(
    'pres',
    { active: false },
    node(
      'pre_item',
      { active: false, size: [112, 162] },
      thing('chair', [0, -14]),
      sprite('img', { size: [98, 98], at: [0, 8] }),
    ),
    node('pre_eff', { active: false }, actor('sk', [0, 0])),
  ),
  node('icons', { active: false }, ...Array.from({ length: 44 }, (_, i) => sprite(`${i + 2}=${i + 2}`))),
);
