/** The old house at three in the morning has a face. With every noise that is explained a window lights up, and at the end it laughs. */
import {
  at,
  bust,
  type CastName,
  cel,
  chair,
  clipTo,
  type Drawing,
  ellipse,
  faceOf,
  fill,
  fit,
  fridge,
  glow,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  type Mood,
  note,
  ownScene,
  ownScreen,
  path,
  pictures,
  poster,
  prop,
  put,
  rod,
  roundRect,
  specks,
  stack,
  stillCat,
} from '../../../../kit/index.ts';

/** Who is up at this hour, in the order of the noises; the ninth neighbour is a fridge. */
const AWAKE: readonly (readonly [CastName, Mood] | Drawing)[] = [
  ['grandma', 'happy'],
  ['landlady', 'smug'],
  prop('cat', 54),
  ['rider', 'doubt'],
  ['grandpa', 'calm'],
  fit(fridge(), 56, 56),
  ['heManyi', 'cry'],
  ['chengGuo', 'laugh'],
  ['yanLi', 'angry'],
  ['chengNuo', 'scared'],
  ['ghost', 'shock'],
];
const WALL = '#5E4A86';
const BRICK = '#533F78';
const bricks = (height: number) =>
  line(
    Array.from({ length: Math.ceil(height / 44) }, (_, i) =>
      [
        path`M0,${i * 44}H1000`,
        ...Array.from({ length: 10 }, (_x, n) => path`M${n * 110 + (i % 2) * 55},${i * 44}v44`),
      ].join(''),
    ).join(''),
    BRICK,
    5,
  );

const frame = (pane: string, ...inside: Drawing[]) =>
  stack(
    cel(roundRect(-62, -52, 124, 104, 6), '#D9C3A8', { line: 5 }),
    fill(roundRect(-52, -42, 104, 84, 3), pane),
    inside,
  );
const faceAt = (who: (typeof AWAKE)[number]) =>
  'svg' in who ? at(who, 0, 6, { scale: 1.3 }) : at(faceOf(...who), 0, 6, { scale: 1.4 });
/** Brows, a lamp for a nose, and lips round the lower windows. */
const scowl = ownScene(
  gradient(['#1B1C48', '#37346E']),
  put(specks(40, 1000, 200, { colour: '#FFFFFF' }), 0, 0),
  cel('M30,820V150L500,60L970,150V820z', WALL, { inside: bricks(820) }),
  cel('M-10,166L500,62L1010,166L990,110L500,4L10,110z', '#8A3A4E'),
  fill('M10,560Q500,330 990,560V800H10z', '#241B40', { opacity: 0.85 }),
);
/** What can be seen of each of them without a light. */
const CLUES: readonly Drawing[] = [
  prop('kitchen-knife', 74),
  stack(
    line('M-40,-22q14,22 40,16t38,14', '#C9D3E2', 7),
    [-30, 2, 34].map((x, i) => prop('old-key', 42, { x, y: 6 + i * 5, turn: 40 + i * 16 })),
  ),
  prop('paw-prints', 66),
  stack(prop('bicycle', 78), at(rod('M-10,22Q6,40 22,26T46,32', '#C9D3E2', 5, { line: 3 }), 0, 0)),
  stack(
    at(chair(), 20, 34, { scale: 0.4 }),
    line('M-16,36Q20,50 56,36', '#F2B36A', 6),
    prop('tooth', 34, { x: -34, y: 6 }),
  ),
  prop('ice', 72),
  prop('onion', 70),
  stack(
    fill('M-6,-8L52,-40V34L-6,10z', '#FFE08A', { opacity: 0.8 }),
    cel(roundRect(-48, -11, 46, 24, 6), '#E8455E', { line: 4 }),
  ),
  prop('thong-sandal', 72),
  // Wet as well: it could be he who cries.
  stack(
    at(note(['检讨'], { width: 84, height: 70 }), 0, 0),
    [
      [-32, 28],
      [4, 30],
      [36, 26],
    ].map(([x = 0, y = 0]) => cel(path`M${x},${y - 13}q14,18 0,22q-14,-4 0,-22z`, '#6EC3F4', { line: 4 })),
  ),
  at(head({ ...LOOKS.ghost, mood: 'scared' }), 0, 14, { scale: 0.44 }),
];
const clue = (thing: Drawing) => frame('#4A4C96', clipTo(thing, roundRect(-52, -42, 104, 84, 3)));
const brow = cel('M-92,-30L78,14L86,42L-96,2z', '#8A3A4E');

const inTheMouth = (['landlady', 'heManyi', 'grandpa', 'yanLi', 'chengNuo', 'rider'] as const).map((who, i) =>
  at(
    bust({ ...LOOKS[who], mood: i % 2 ? 'laugh' : 'happy' }, 90),
    262 + i * 95,
    1046 + (i === 0 || i === 5 ? -46 : 0),
    { scale: 0.72 },
  ),
);
const eye = (x: number, who: Drawing) => {
  const pane = path`M${x - 78},648V570Q${x - 78},488 ${x},488Q${x + 78},488 ${x + 78},570V648z`;
  return stack(
    put(glow(170, '#FFE08A'), x, 580),
    cel(path`M${x - 96},664V566Q${x - 96},470 ${x},470Q${x + 96},470 ${x + 96},566V664z`, '#D9C3A8'),
    fill(pane, '#FFE08A'),
    clipTo(at(who, x, 600), pane),
    cel(path`M${x - 116},476Q${x},378 ${x + 116},476L${x + 104},500Q${x},414 ${x - 104},500z`, '#8A3A4E'),
  );
};
const MOUTH = 'M160,736Q500,800 840,736Q836,1040 500,1040Q164,1040 160,736z';
/** The same house, and it is only supper. */
const laugh = ownScreen(
  gradient(['#2A2B66', '#6A4F92']),
  cel('M40,1800V470L500,330L960,470V1800z', WALL, { inside: bricks(1800) }),
  eye(316, at(head({ ...LOOKS.chengGuo, mood: 'laugh' }), 0, 0, { scale: 0.84 })),
  eye(684, at(stillCat('sit', { mood: 'happy' }), 0, 66, { scale: 0.9 })),
  put(glow(90, '#FFC470'), 500, 680),
  cel(ellipse(500, 680, 34, 42), '#FFB04A'),
  put(glow(330, '#FFD27A'), 500, 900),
  cel(MOUTH, '#D9C3A8', { line: 7 }),
  clipTo(stack(fill(MOUTH, '#FFD98A'), inTheMouth), MOUTH),
  // Teeth, and a carpet for a tongue.
  clipTo(
    stack([-3, -2, -1, 0, 1, 2, 3].map((i) => cel(roundRect(500 + i * 88 - 42, 716, 84, 76, 18), '#FFFFFF'))),
    MOUTH,
  ),
  line(MOUTH, INK, 8),
  fill('M0,1130Q500,1100 1000,1130V1800H0z', '#4A3A6E'),
  cel('M330,1006Q500,1060 670,1006L780,1400H220z', '#E8556A', { inside: line('M500,1030V1400', '#C23B55', 8) }),
);
const closet = stack(
  cel(roundRect(-128, -470, 256, 470, 8), '#A8643F'),
  fill(roundRect(-108, -450, 216, 424, 4), '#3D2E52'),
  cel('M-128,-470L-214,-436V30L-128,0z', '#C98A5A'),
  cel('M128,-470L200,-436V30L128,0z', '#C98A5A'),
  cel(roundRect(-140, -492, 280, 28, 8), '#8A4F32'),
);
const feast = stack(
  cel(ellipse(0, 18, 128, 30), '#FFFFFF'),
  [-66, 0, 66].map((x) => prop('dumpling', 84, { x, y: -26 })),
  [-92, -32, 32, 92].map((x) => prop('dumpling', 80, { x, y: 4 })),
  line('M-60,-70q-14,-20 0,-40t0,-40M60,-70q-14,-20 0,-40t0,-40', '#FFFFFF', 8),
);

export default pictures('f23512', {
  bg: ownScreen('#463868', bricks(1800)),
  ...Object.fromEntries(AWAKE.map((who, i) => [`${i + 1}b`, 'svg' in who ? who : faceOf(who[0], 'calm')])),
  gallery: scowl,
  brow,
  ...Object.fromEntries(CLUES.map((thing, i) => [`clue${i + 1}`, clue(thing)])),
  dark: frame('#22214C', line('M0,-42V42M-52,0H52', '#6A5C94', 7)),
  ...Object.fromEntries(AWAKE.map((who, i) => [`lit${i + 1}`, frame('#FFE08A', faceAt(who))])),
  laugh,
  closet,
  cook: live('grandma', {
    mood: 'happy',
    look: 1,
    armsDo: [{ to: [-70, 196] }, { to: [70, 196] }],
    holds: [undefined, at(feast, -70, -4, { scale: 0.9 })],
  }),
  guest: live('ghost', {
    mood: 'shy',
    look: -1,
    armsDo: [{ to: [-104, 226] }, { to: [70, 250] }],
    holds: [prop('bowl-with-spoon', 84, { y: -12 }), at(rod('M-6,20V-70M8,20V-70', '#C98A4E', 4), 0, 0, { turn: 8 })],
  }),
  banner: poster('#2F2A5E', 'night', [
    stack(
      cel(roundRect(-84, -116, 168, 250, 6), '#3D2E52'),
      at(head({ ...LOOKS.ghost, mood: 'scared' }), 0, 16, { scale: 0.98 }),
      cel('M-84,-116L-150,-92V150L-84,134z', '#C98A5A'),
      cel('M84,-116L150,-92V150L84,134z', '#C98A5A'),
    ),
    151,
    100,
  ]),
});
