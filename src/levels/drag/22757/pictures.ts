/** Constellations of everything that people look for at night: lines of light, and the dim dots that are left without them. */
import {
  at,
  bust,
  C,
  card,
  cast,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  INK,
  line,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  WOOD,
} from '../../../../kit/index.ts';

type Way = readonly (readonly [number, number])[];
const closed = (way: Way): Way => [...way, way[0] ?? [0, 0]];
const FIGURES: Record<number, readonly Way[]> = {
  1: [
    [
      [-48, -24],
      [-22, -12],
      [4, 0],
      [12, 28],
      [42, 24],
      [46, -4],
      [4, 0],
    ],
  ],
  2: [
    closed([
      [-46, 10],
      [-30, -14],
      [6, -18],
      [42, -6],
      [46, 14],
      [0, 24],
    ]),
    [
      [-14, -16],
      [6, 8],
      [24, -12],
    ],
  ],
  3: [
    closed([
      [-20, -48],
      [20, -48],
      [20, 48],
      [-20, 48],
    ]),
    [
      [0, -28],
      [0, -4],
    ],
  ],
  4: [
    closed([
      [-18, -46],
      [14, -46],
      [14, 4],
      [42, 22],
      [30, 44],
      [-18, 22],
    ]),
  ],
  5: [
    closed([
      [-46, 0],
      [-28, -20],
      [-10, 0],
      [-28, 20],
    ]),
    [
      [-10, 0],
      [46, 0],
      [46, 20],
    ],
    [
      [28, 0],
      [28, 16],
    ],
  ],
  6: [
    closed([
      [-48, 0],
      [-30, -20],
      [-12, 0],
      [-30, 20],
    ]),
    [
      [-12, 0],
      [12, 0],
    ],
    closed([
      [12, 0],
      [30, -20],
      [48, 0],
      [30, 20],
    ]),
  ],
  7: [
    closed([
      [-24, -18],
      [22, -18],
      [32, 42],
      [-34, 42],
    ]),
    [
      [28, 0],
      [50, -24],
    ],
    [
      [-16, -18],
      [0, -46],
      [14, -18],
    ],
  ],
  8: [
    closed([
      [-48, 2],
      [-28, -32],
      [0, -44],
      [28, -32],
      [48, 2],
    ]),
    [
      [0, 2],
      [0, 42],
      [14, 46],
    ],
  ],
  9: [
    closed([
      [-46, -26],
      [0, -16],
      [46, -26],
      [38, 0],
      [46, 26],
      [0, 18],
      [-46, 26],
      [-38, 0],
    ]),
  ],
  10: [
    closed([
      [-46, -6],
      [46, -6],
      [26, 38],
      [-26, 38],
    ]),
    [
      [-8, -6],
      [28, -46],
    ],
    [
      [10, -6],
      [42, -38],
    ],
  ],
  11: [
    [
      [-46, -32],
      [-46, -6],
      [-12, 22],
      [18, -18],
      [44, 2],
      [44, 34],
    ],
  ],
  12: [
    closed([
      [-36, -40],
      [-18, -18],
      [18, -18],
      [36, -40],
      [40, 14],
      [0, 40],
      [-40, 14],
    ]),
  ],
  13: [
    closed([
      [0, -48],
      [32, -10],
      [0, 26],
      [-32, -10],
    ]),
    [
      [0, 26],
      [-14, 36],
      [-6, 48],
    ],
  ],
  14: [
    [
      [-28, -46],
      [14, 20],
    ],
    [
      [28, -46],
      [-14, 20],
    ],
    closed([
      [14, 20],
      [34, 26],
      [22, 46],
    ]),
    closed([
      [-14, 20],
      [-34, 26],
      [-22, 46],
    ]),
  ],
  15: [
    [
      [-42, -24],
      [42, -24],
    ],
    [
      [-30, -24],
      [-40, 40],
    ],
    [
      [0, -24],
      [0, 44],
    ],
    [
      [30, -24],
      [40, 40],
    ],
  ],
};
const way = (points: Way) => `M${points.map(([x, y]) => `${x},${y}`).join('L')}`;
const bright = (figure: readonly Way[]): Drawing => {
  const path_ = figure.map(way).join('');
  return stack(
    fill(path_, '#8FB4FF', { opacity: 0.22 }),
    line(path_, '#8FB4FF', 17, { opacity: 0.35 }),
    line(path_, '#DCE9FF', 4.5),
    figure.flat().map(([x, y]) => cel(ellipse(x, y, 7), '#FFE27A', { line: 3 })),
  );
};
const dim = (figure: readonly Way[]): Drawing =>
  framed(
    stack(
      line(figure.map(way).join(''), '#A9B4EE', 4, { opacity: 0.3 }),
      figure.flat().map(([x, y]) => fill(ellipse(x, y, 5.5), '#A9B4EE', { opacity: 0.75 })),
    ),
    -60,
    -60,
    120,
    120,
  );
const ladder_ = stack(
  line('M-30,300V-560M30,300V-560', INK, 20),
  line('M-30,300V-560M30,300V-560', WOOD.rail, 11),
  line(Array.from({ length: 14 }, (_, i) => `M-30,${270 - i * 62}H30`).join(''), INK, 17),
  line(Array.from({ length: 14 }, (_, i) => `M-30,${270 - i * 62}H30`).join(''), WOOD.table, 8),
);

export default pictures('f22757', {
  bg: scene(
    place('clouds', { size: 'full', time: 'night', things: 'none', without: ['gate', 'pillarLeft', 'pillarRight'] }),
  ),
  master: guest('老师傅', {
    age: 'old',
    hair: 'receding',
    outfit: 'worker',
    wears: ['glasses', ['cap', C.yellow]],
    mood: 'calm',
    pose: 'up',
  }),
  ladder: ladder_,
  ...Object.fromEntries(
    Object.entries(FIGURES).flatMap(([id, figure]) => [
      [id, framed(bright(figure), -60, -60, 120, 120)],
      [`${id}place`, dim(figure)],
    ]),
  ),
  window: stack(
    cel(roundRect(-130, -112, 260, 200, 10), '#7A5468'),
    fill(roundRect(-112, -94, 224, 164, 4), '#FFE3A0'),
    clipTo(
      at(bust({ age: 'old', hair: 'bald', outfit: 'pyjamas', mood: 'shock', look: 0 }, 90), 0, 76, { scale: 0.7 }),
      'M-112,-94h224v164h-224z',
    ),
    line(`${ellipse(-20, -74, 15)}${ellipse(20, -74, 15)}M-5,-74H5`, INK, 5),
    cel(roundRect(-146, 78, 292, 24, 6), '#B98F6A'),
  ),
  banner: card.plain(
    card.ground('night', '#2B3A7E'),
    [at(bright(FIGURES[6] ?? []), 0, 0, { scale: 1.5 }), 206, 62],
    [prop('light-bulb', 54, { turn: 20 }), 140, 112],
    [cast('grandpa', { armsDo: [undefined, 'wave'], mood: 'happy', look: 1 }), 64, 300, { scale: 0.76 }],
  ),
});
