/** A shop in the evening light: such fabrics, such width. She has taken off her glasses. */
import {
  anchors,
  at,
  C,
  card,
  cel,
  cubicleCurtain,
  cushion,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  type Garment,
  guest,
  headwear,
  LOOKS,
  line,
  onFeet,
  type PersonOptions,
  path,
  pendant,
  person,
  pictures,
  place,
  potted,
  prop,
  put,
  remote,
  roundRect,
  row,
  scene,
  shopSign,
  slipper,
  sofa,
  squareTable,
  stack,
  tapeMeasure,
  window,
  words,
} from '../../../../kit/index.ts';

/** The corners of the shop: whatever she puts on is missing there. */
const bareWindow = stack(
  window({ width: 300, height: 260 }),
  line('M-250,-300H250', '#3D2436', 17),
  line('M-250,-300H250', C.yellow, 8),
  [20, 70, 120, 170, 220].map((x) => line(ellipse(x, -288, 9), '#8A6A3C', 5)),
  at(cubicleCurtain({ width: 170, height: 440, colour: '#E8455E' }), -160, 150),
);
const lamps = (time: 'dark' | 'evening') =>
  scene(
    place('livingRoom', { time, things: 'none', without: ['lamp'], lamp: [420, 330] }),
    ...[140, 300, 560, 720, 880].map((x, i) =>
      put(
        pendant({
          on: time !== 'dark',
          colour: [C.pink, C.teal, C.yellow, C.blue, C.green][i],
          cord: 120 + (i % 2) * 60,
        }),
        x,
        0,
        { lit: time !== 'dark' },
      ),
    ),
  );
const bareSofa = stack(
  sofa({ width: 660, colour: '#EFE4D0' }),
  [-150, -50, 60, 160].map((x, i) =>
    at(line('M-14,0q28,-8 0,-15t0,-15t0,-15t0,-15', '#8C86A4', 6), x, -188, { turn: i * 9 - 14 }),
  ),
);
const hangings = stack(
  [C.teal, '#F2C94C', C.pink, C.blue, C.purple, C.orange].map((colour, i) =>
    at(cubicleCurtain({ width: 170, height: 430 - (i % 2) * 30, colour }), 75 + i * 170, 520 - (i % 2) * 30),
  ),
);
const SHOP: readonly Drawing[] = [
  scene(place('bedroom.fourPoster', { accent: '#EAF7FB', without: ['chest'] })),
  scene(place('smallShop.clothes', { things: 'none', time: 'day' }), put(bareWindow, 560, 420)),
  scene(
    place('restaurant.window', {
      accent: C.teal,
      instead: {
        table: stack(
          squareTable(),
          [-54, 24].map((x) => stack(cel(ellipse(x, -142, 34, 8), '#FFFFFF'), prop('dumpling', 30, { x, y: -154 }))),
        ),
      },
    }),
  ),
  lamps('dark'),
  scene(place('livingRoom', { things: 'none', time: 'evening' }), put(bareSofa, 500, 640)),
  scene(place('smallShop.books', { things: 'none', time: 'evening' }), put(hangings, 0, 0)),
];
/** Too polite to say it. */
const KEEPER: readonly PersonOptions[] = [
  { mood: 'shy', pose: 'hold' },
  { mood: 'shock', pose: 'cheeks' },
  { mood: 'scared', pose: 'give' },
  { mood: 'happy', holds: [undefined, prop('flashlight', 60)] },
  { mood: 'doubt', pose: 'think' },
  { mood: 'shy', pose: 'hold', holds: [tapeMeasure(54)] },
];
/** A gown of anything: its cloth shows what it was. */
const gown = (colour: string, marks: Drawing): Garment => [
  'gown',
  cel('M-42,-262Q0,-250 42,-262L36,-176Q92,-80 104,-6Q0,16 -104,-6Q-92,-80 -36,-176z', colour, { inside: marks }),
];
const net = line(
  'M-90,-240L90,-10M-40,-260L110,-70M-110,-160L40,0M90,-240L-90,-10M40,-260L-110,-70M110,-160L-40,0',
  '#B9D4E0',
  3,
);
const folds = line('M-60,-260L-76,0M-30,-260L-38,8M0,-260V8M30,-260L38,8M60,-260L76,0', '#A81E38', 6);
const checks = stack(
  line('M-110,-220H110M-110,-170H110M-110,-120H110M-110,-70H110M-110,-20H110', '#E8605A', 14, { opacity: 0.6 }),
  line('M-80,-270V20M-30,-270V20M20,-270V20M70,-270V20', '#E8605A', 14, { opacity: 0.6 }),
);
const ribs = stack(
  line('M-110,-30Q0,-10 110,-30M-60,-170Q0,-160 60,-170', '#E0A020', 8),
  line('M-20,-180L-50,0M20,-180L50,0', '#E0A020', 5),
);
const sofa_ = stack(
  line('M-100,-100H100M0,-100V10', '#2F7F78', 7),
  fill(
    [
      [-40, -220],
      [40, -220],
      [-50, -50],
      [50, -50],
    ]
      .map(([x = 0, y = 0]) => ellipse(x, y, 7))
      .join(''),
    '#2F7F78',
  ),
);
const tassel = stack(
  line('M-44,-6H44', C.yellow, 10),
  [-34, -12, 12, 34].map((x) => line(path`M${x},0v34`, C.yellow, 8)),
);
const hook = stack([-62, 62].map((x) => line(path`M${x},-6q14,4 8,18t-16,2`, '#C9C3D6', 6)));
const ties = stack([-46, 46].map((x) => cel(roundRect(x - 14, -7, 28, 14, 6), C.red)));
const beads_ = stack([-14, -5, 5, 14].map((x) => cel(ellipse(x, 0, 7), '#C9C3D6', { line: 3 })));
const potHat = potted(onFeet(prop('hibiscus', 58)), { width: 84 });
const napkin = cel('M0,0L-40,-18V18zM0,0L40,-18V18z', '#FFFFFF');
const fork_ = stack(
  line('M-50,10L30,-14', '#3D2436', 11),
  line('M-50,10L30,-14', '#D5DCEE', 5),
  prop('fork-and-knife', 40, { x: 46, y: -20 }),
);
const plateHat = stack(
  cel(ellipse(0, 0, 88, 22), '#FFFFFF'),
  cel(ellipse(0, -3, 52, 12), '#E4F3FA', { line: 3 }),
  prop('dumpling', 40, { y: -18 }),
);
const pepper = stack(
  cel(roundRect(-15, -20, 30, 50, 8), '#FFFFFF'),
  cel('M-15,-20Q0,-44 15,-20z', '#C9C3D6'),
  at(words('椒', 20), 0, 6),
);
const candles = stack(
  line('M0,40V-10M-30,-10H30', '#3D2436', 12),
  line('M0,40V-10M-30,-10H30', C.yellow, 6),
  [-30, 0, 30].map((x) => prop('candle', 34, { x, y: -30 })),
);
const cords = stack(
  [-62, 62].map((x) => stack(line(path`M${x},-8V34`, '#3D2436', 4), cel(ellipse(x, 38, 7), C.yellow, { line: 3 }))),
);
const bulbRing = prop('light-bulb', 48);
const pin = prop('electric-plug', 46);
const cushion_ = cushion(96, C.orange);

const JEWELS: readonly Readonly<Record<string, Garment>>[] = [
  {
    47: gown('#EAF7FB', net),
    48: { gloves: '#FFFFFF' },
    49: 'necklace',
    50: ['headband', C.pink],
    51: ['leftHand', prop('clutch-bag', 56)],
  },
  {
    52: gown('#E8455E', folds),
    53: ['belly', tassel],
    54: ['face', hook],
    55: ['lap', ties],
    56: ['rightHand', beads_],
    57: ['hair', at(potHat, 0, 4)],
  },
  {
    58: gown('#FFF9EE', checks),
    59: ['neck', at(napkin, 0, 10)],
    60: ['hair', at(fork_, 44, 44, { turn: 24 })],
    61: ['hair', at(plateHat, 0, 6)],
    62: ['leftHand', pepper],
    63: ['rightHand', candles],
  },
  { 64: gown('#FFE07A', ribs), 65: ['face', cords], 66: ['rightHand', bulbRing], 67: ['chest', at(pin, -20, 0)] },
  {
    68: gown('#4FA8A0', sofa_),
    69: ['hair', at(cushion_, 0, -6, { turn: 45 })],
    70: ['shawl', '#F2A15C'],
    71: ['leftHand', remote(78)],
    72: ['feet', row([slipper(48), slipper(48)], 4)],
  },
  {
    84: { outfit: 'doctor' },
    74: 'stethoscope',
    75: ['pocket', prop('rose', 42)],
    76: ['feet', row([prop('high-heeled-shoe', 46), prop('high-heeled-shoe', 46)], 4)],
    seen: ['eyes', at(headwear('glasses', { sex: 'f' }), 0, anchors({ sex: 'f' }).eyes[1])],
  },
];

export default pictures('f23711', {
  ...Object.fromEntries(SHOP.map((corner, i) => [`bg${i}`, corner])),
  lit: lamps('evening'),
  curtains: shopSign('窗帘 · 沙发套', { width: 250 }),
  ...Object.fromEntries(
    KEEPER.map((look, i) => [
      `dian${i}`,
      guest('店员', { sex: 'f', hair: 'bob', outfit: 'waiter', look: -1, ...look }),
    ]),
  ),
  ...Object.assign(
    {},
    ...JEWELS.map((garments, i) =>
      dressUp(
        `p${i}`,
        'doctor',
        {
          outfit: 'vest',
          wears: [],
          face: { eyes: 'half', mouth: 'smile', brow: 10 },
          beams: i === 5 ? 'shock' : 'love',
        },
        garments,
      ),
    ),
  ),
  73: prop('glasses', 72),
  banner: card.whole(
    '#E8A0B8',
    person({ ...LOOKS.doctor, wears: [], mood: 'love', outfit: 'vest', shadow: false }),
    { y: 330, scale: 1 },
    [
      at(
        cel('M-42,-262Q0,-250 42,-262L36,-176Q92,-80 104,-6H-104Q-92,-80 -36,-176z', '#E8455E', { inside: folds }),
        0,
        0,
      ),
      151,
      330,
    ],
  ),
});
