import {
  actor,
  lastScene,
  pileScene,
  screenSpot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** They stand side by side in the barn; what is theirs lies before their feet and in their arms, and their faces stay free. */
const NEIGHBOURS = ['wife', 'granny', 'teacher', 'cook', 'farmer'] as const;
/** The teacher is the tallest, granny the smallest of them. */
const TALL = [0.8, 0.62, 0.98, 0.74, 0.84];
const column = (i: number): number => (i - 2) * 148;
const carried = (i: number, place: 0 | 1 | 2, x = 0): XY => {
  const [aside, up] = (
    [
      [0, -424],
      [-26, -346],
      [26, -318],
    ] as const
  )[place];
  return [column(i) + aside + x, up];
};
/** Outside in the sun. */
const out = (column: number, row: number): XY => [
  (column - 3) * 112 + (row > 1 ? 14 : 0),
  304 - row * 112 + (row > 1 ? (column % 2) * -26 + 12 : Math.abs(column - 3) * 9 - 12),
];

export default pileScene({
  id: -23406,
  level,
  texts,
  scenery: [
    thing('cloud', [40, 388], { scale: 0.7 }),
    thing('shadow', [0, 276]),
    thing('horn', [-268, 330]),
    // Asleep behind the quilt, until that is taken in.
    thing('kitty', [2, 204]),
    ...NEIGHBOURS.map((name, i) => actor(name, [column(i), i % 2 ? -384 : -456], { scale: TALL[i] })),
    ...NEIGHBOURS.map((name, i) => standing(`cart=${name}Cart`, [column(i), -412])),
  ],
  innocent: [thing('vat', [-312, -52]), thing('duck', [14, 290]), thing('cape', [338, 180])],
  areas: Object.fromEntries(NEIGHBOURS.map((name, i) => [name, { at: [column(i), -264], size: [146, 400] }])),
  pieces: {
    1: { at: carried(4, 1), from: [98, 88] },
    2: { at: carried(3, 1), from: [-226, -34] },
    3: { at: carried(1, 1), from: out(3, 1), z: 1 },
    4: { at: carried(1, 0), from: [246, -26] },
    5: { at: carried(3, 2), from: out(5, 1) },
    6: { at: carried(4, 2), from: out(1, 1) },
    // He sleeps on the one, and his head on the other.
    7: { at: carried(0, 1), from: [-158, 66], turns: true },
    8: { at: carried(1, 2), from: out(4, 1), z: 2 },
    9: { at: carried(2, 0, 26), from: [6, 84] },
    10: { at: carried(2, 2), from: out(2, 1) },
    11: { at: carried(4, 0), from: [-122, -30] },
    12: { at: carried(0, 2), from: [-250, 104] },
    13: { at: carried(2, 1), from: [204, 84] },
    14: { at: carried(3, 0), from: [66, -26] },
    15: { at: carried(0, 0), from: [-158, 100], z: 1 },
  },
  above: [
    lastScene(
      'yard',
      standing('stuffed', screenSpot(608, 1232), { scale: 0.93 }),
      standing('roof', screenSpot(608, 1232), { scale: 0.93 }),
      sprite('horn=speaks', { at: screenSpot(790, 506) }),
      actor('child', screenSpot(226, 1304), { scale: 1.16 }),
      thing('drop', screenSpot(322, 1030)),
    ),
  ],
});
