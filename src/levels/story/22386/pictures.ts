/** The hottest night of August between the circus caravans, and in the lit one a clown raises a knife. */
import {
  at,
  bust,
  C,
  calendar,
  card,
  cel,
  circusTent,
  clipTo,
  crowd,
  type Drawing,
  ellipse,
  fill,
  glow,
  guest,
  lantern,
  line,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  slipper,
  stack,
  throng,
} from '../../../../kit/index.ts';

const clown: PersonOptions = { as: 'clown', mood: 'angry' };
const melon = (open = false) =>
  stack(
    cel(ellipse(0, 0, 96, 74), '#4E9A3C', {
      inside: open
        ? fill(ellipse(0, -8, 80, 56), '#FF6B74')
        : line('M-62,-58Q-80,0 -62,58M-22,-72Q-34,0 -22,72M22,-72Q34,0 22,72M62,-58Q80,0 62,58', '#2F6B2A', 12),
    }),
    open && [-40, -10, 24, 50].map((x, i) => fill(ellipse(x, -10 + (i % 2) * 16, 5, 8), '#3D2436')),
  );
/** The neighbour's caravan: dark wood around one bright window. */
const caravan = (...inside: Drawing[]) =>
  ownScene(
    fill('M0,0H1000V780H0z', '#23285C'),
    [90, 260, 700, 930].map((x, i) => fill(ellipse(x, 40 + (i % 2) * 26, 3.5), '#FFFFFF')),
    cel(roundRect(90, 70, 820, 640, 60), '#3E6F7A', { inside: line('M90,600H910', '#E0B23F', 16) }),
    cel(roundRect(190, 120, 620, 470, 26), '#FFF0B8'),
    clipTo(stack(inside), roundRect(190, 120, 620, 470, 26)),
    line(roundRect(190, 120, 620, 470, 26), '#3D2436', 16),
    line(roundRect(190, 120, 620, 470, 26), '#E0453A', 8),
    [260, 740].map((x) => cel(ellipse(x, 720, 60), '#5A4A6E')),
  );
const shades = cel(roundRect(-310, -235, 620, 470, 26), '#5A4A7E', {
  inside: stack([-180, -110, -40, 30, 100, 170].map((y) => line(`M-300,${y}H300`, '#43365C', 8))),
});
/** Forty artists were promised a slice; the later it gets, the more of them look round the tents. */
const waiting = (x: number, y: number) =>
  stack(
    fill(ellipse(x, y + 6, 34, 38), '#2B2F66'),
    [-12, 12].map((d) =>
      stack(fill(ellipse(x + d, y, 9, 11), '#FFFFFF'), fill(ellipse(x + d * 0.8, y + 1, 4, 6), '#3D2436')),
    ),
  );
const doorway = (eyes: number) =>
  ownScene(
    fill('M0,0H1000V780H0z', '#6B5480'),
    line('M60,0V700M130,0V700M200,0V700M800,0V700M870,0V700M940,0V700', '#5A4570', 5),
    fill('M0,600H1000V780H0z', '#4A3A62'),
    cel(roundRect(250, -20, 500, 720, 10), '#4F62B8'),
    clipTo(
      stack(
        [290, 360, 470, 610, 700].map((x, i) => fill(ellipse(x, 90 + (i % 3) * 44, 4), '#FFFFFF')),
        cel(ellipse(672, 150, 44), '#FFF0B8', { line: 4 }),
        fill('M250,520Q500,480 750,520V720H250z', '#3E4A8E'),
        at(circusTent({ width: 260 }), 330, 560, { scale: 0.9 }),
        at(circusTent({ width: 260, colour: C.yellow }), 676, 560, { scale: 0.9 }),
        line('M250,200Q500,290 750,200', '#3D2436', 4),
        [290, 350, 420, 500, 580, 650, 710].map((x, i) =>
          cel(
            ellipse(x, 246 - ((x - 500) / 250) ** 2 * 40, 11, 13),
            [C.yellow, '#FF8FA6', '#8FF2C0'][i % 3] as string,
            { line: 3 },
          ),
        ),
        [
          [300, 470],
          [700, 480],
          [364, 440],
          [640, 446],
          [286, 400],
          [722, 410],
          [400, 500],
          [604, 506],
        ]
          .slice(0, eyes)
          .map(([x = 0, y = 0]) => waiting(x, y)),
      ),
      roundRect(258, -12, 484, 704, 8),
    ),
    at(prop('watermelon', 74), 300, 670),
    line('M250,700V-20M750,700V-20', '#3D2436', 14),
    fill('M200,690H800V730H200z', '#2F2745'),
    at(calendar('8', '热'), 800, 260),
    at(lantern({ size: 60 }), 200, 120),
  );
const officer: PersonOptions = { as: 'doorman', mood: 'doubt' };
const ring = line(ellipse(0, 0, 18, 9), '#5CC94C', 8);
/** Hides the bracelet until it is pushed up. */
const xiuzi = at(
  stack(
    cel(roundRect(-19, -24, 38, 48, 12), '#FFD84D', { line: 5 }),
    [-8, 8].map((x) => fill(ellipse(x, x / 2, 3), '#FFFFFF')),
  ),
  0,
  0,
  { turn: 24 },
);
const seeds = stack(
  line('M-34,-10Q0,26 34,-10', '#3D2436', 4),
  [-30, -18, -6, 6, 18, 30].map((x) => cel(ellipse(x, 10 - Math.abs(x) * 0.55, 5, 8), '#3D2436', { line: 2 })),
);
const juice = stack(
  fill(ellipse(0, 0, 20, 13), '#E0303F'),
  fill(ellipse(20, 12, 7), '#E0303F'),
  fill(ellipse(-4, -2, 3, 5), '#3D2436'),
);
const belt = stack(
  cel(roundRect(-40, -11, 80, 22, 6), '#F2B44C', { line: 4 }),
  [-26, 26].map((x) => fill(ellipse(x, 0, 6), '#E0453A')),
  cel(roundRect(-11, -13, 22, 26, 5), '#C9D3E2', { line: 4 }),
);
const spoon = prop('spoon', 40);
const curl = stack([-30, -10, 12, 32].map((x, i) => cel(ellipse(x, (i % 2) * 6, 15), '#F2C14E', { line: 4 })));
export default pictures('f22386', {
  bgbed: caravan(at(shades, 500, 355)),
  bgdeed: caravan(at(cel(roundRect(-300, -20, 600, 140, 8), '#C98A4E'), 500, 560), at(melon(), 640, 500)),
  bgrind: caravan(
    at(
      bust(
        {
          hair: 'fringe',
          mood: 'shock',
          pose: 'hold',
          outfit: 'pyjamas',
          wears: [],
          holds: [prop('watermelon', 90), undefined],
        },
        90,
      ),
      400,
      560,
    ),
    at(bust({ ...clown, mood: 'laugh', pose: 'cheer' }, 90), 620, 560),
  ),
  bgrun: scene(
    place('fair.circus', { time: 'night' }),
    put(person({ outfit: 'pyjamas', pose: 'run', mood: 'scared', hair: 'fringe' }), 470, 700, { scale: 0.96 }),
    put(slipper(70, C.blue), 280, 700),
    put(prop('dashing-away', 100), 250, 600),
  ),
  bgdoor1: doorway(2),
  bgdoor2: doorway(5),
  bglast: doorway(8),
  bgtuba: scene(
    place('fair.circus', { time: 'night' }),
    put(person({ ...clown, mood: 'laugh', pose: 'eat', holds: [undefined, prop('postal-horn', 150)] }), 520, 716, {
      scale: 1,
    }),
    put(prop('musical-notes', 90), 700, 340),
    put(prop('musical-note', 70), 320, 380),
  ),
  bgfeast: scene(
    place('fair.circus', { time: 'night' }),
    put(throng(crowd(6, 11, { wears: ['clownNose'] }), { width: 640, rows: 1, scale: 0.6 }), 500, 600),
    put(glow(300), 470, 560, { lit: true, opacity: 0.5 }),
    put(melon(true), 560, 680, { scale: 1.2, lit: true }),
    put(person({ ...clown, mood: 'happy', pose: 'give', holds: [undefined, prop('watermelon', 80)] }), 360, 730, {
      scale: 0.96,
      lit: true,
    }),
  ),
  clown: guest('小丑', { ...clown, pose: 'up', holds: [undefined, prop('kitchen-knife', 110, { turn: -40 })] }),
  man1: repaired(
    '纠察',
    officer,
    {},
    {
      plaster: ['face', prop('adhesive-bandage', 34)],
      hair: ['hair', stack(at(curl, -58, 74, { scale: 0.6 }), at(curl, 58, 74, { scale: 0.6 }))],
      seeds: ['neck', seeds],
      juice: ['chest', at(juice, 22, 8)],
    },
  ),
  man2: repaired(
    '二号纠察',
    { ...officer, hair: 'curly', hairColour: 'blonde', as: ['doorman', '#3E5FA8'] },
    {},
    { mole: ['face', fill(ellipse(34, 4, 6, 8), '#3D2436')], chin: ['mouth', at(juice, 4, 14, { scale: 0.8 })] },
  ),
  belt,
  ring,
  xiuzi,
  spoon,
  hammer: prop('hammer', 84),
  glass: fill(roundRect(-300, -225, 600, 450, 22), '#FFFFFF', { opacity: 0.02 }),
  27: belt,
  2: curl,
  3: prop('kitchen-knife', 80),
  4: juice,
  5: ring,
  6: prop('clown-face', 80),
  7: juice,
  8: prop('hammer', 76),
  9: seeds,
  10: curl,
  11: cel('M-46,20Q-50,-20 -10,-22Q10,-6 40,0Q54,8 48,20z', '#E0453A'),
  111: prop('adhesive-bandage', 76),
  12: spoon,
  13: stack(cel(ellipse(0, 0, 36), '#FBCBA6'), fill(ellipse(8, 0, 7, 10), '#3D2436')),
  14: ring,
  15: belt,
  16: stack(cel(ellipse(0, 0, 36), '#FBCBA6'), juice),
  banner: card.through(
    '#2F3A6E',
    'window',
    [
      '#FFE08A',
      [
        person({ ...clown, pose: 'up', holds: [undefined, prop('kitchen-knife', 110, { turn: -40 })], shadow: false }),
        140,
        330,
        { scale: 0.84 },
      ],
      [melon(), 214, 168, { scale: 0.6 }],
    ],
    '#E0453A',
  ),
});
