/** The night before the last of the year: red paper, a window full of snow, and one shape too many. */
import {
  arm,
  at,
  cel,
  centred,
  type Drawing,
  dyed,
  ellipse,
  fill,
  framed,
  gradient,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  paperCut,
  path,
  person,
  pictures,
  poster,
  prop,
  quilt,
  rimmed,
  roundRect,
  silhouette,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

const RED = '#E8363C';
/** Cut out of red paper: one colour, in its lights and darks. */
const cut = (thing: Drawing) => rimmed(dyed(thing, '#FF6A5E'), 3, '#FFF1DC');
const child = (look: PersonOptions) => centred(small(person({ age: 'child', shadow: false, ...look }), 0.31));
const pomegranate = stack(
  cel('M-12,-34l-4,-14l10,6l6,-10l6,10l10,-6l-4,14z', '#E0584A'),
  cel(ellipse(0, 4, 38, 38), '#E0584A', {
    inside: [-16, 0, 16]
      .map((x) => fill([ellipse(x, -6, 6), ellipse(x + 5, 12, 6)].join(''), '#FFC9C0'))
      .reduce((a, b) => stack(a, b)),
  }),
);
const family = centred(
  small(
    stack(
      at(person({ ...LOOKS.grandpa, shadow: false }), -250, 0),
      at(person({ ...LOOKS.yanLi, shadow: false }), -125, 0),
      at(person({ ...LOOKS.chengGuo, shadow: false, pose: 'cheer' }), 0, 0),
      at(person({ ...LOOKS.rider, shadow: false, pose: 'wave' }), 125, 0),
      at(person({ ...LOOKS.grandma, shadow: false }), 250, 0),
    ),
    0.155,
  ),
);
const THINGS: Record<string, Drawing> = {
  a1: child({ pose: 'wave' }),
  a2: child({ pose: 'cheer', sex: 'f', hair: 'twin', outfit: 'dress' }),
  a3: child({ pose: 'hips', hair: 'topknot' }),
  b1: centred(prop('rooster', 92)),
  b2: centred(prop('front-facing-baby-chick', 62)),
  b3: centred(prop('hatching-chick', 66)),
  c1: centred(prop('tropical-fish', 88)),
  c2: centred(prop('butterfly', 88)),
  c3: centred(pomegranate),
  d1: centred(prop('cat', 84)),
  d2: centred(prop('dragon', 88)),
  d3: family,
};
/** Folded paper, with the crease that gives it away. */
const folded = (shape: Drawing, crease: string) =>
  framed(
    stack(at(silhouette(shape, INK), 0, 0, { scale: 1.09 }), silhouette(shape, RED), line(crease, '#FF9A8A', 4)),
    -52,
    -52,
    104,
    104,
  );
const flat = (d: string) => fill(d, RED);
const FOLDS = [
  folded(flat('M-44,-14h58v-14h16v14h14v28h-14v14h-16v-14h-58z'), 'M-36,8h46'),
  folded(flat('M-42,-28h84v56h-9v-32h-9v32h-9v-32h-9v32h-9v-32h-9v32h-9v-32h-9v32h-9v-32h-3v32z'), 'M-34,-18h68'),
  folded(centred(prop('mans-shoe', 86, { line: 0 })), 'M-28,4h44'),
  folded(centred(prop('ear', 84, { line: 0 })), 'M-4,-26v46'),
  folded(centred(prop('tooth', 80, { line: 0 })), 'M-18,-20v40'),
  folded(centred(prop('crescent-moon', 84, { line: 0 })), 'M24,-18q2,30 -26,38'),
  folded(words('？', 96, { colour: RED }), 'M10,-22v14'),
  folded(flat('M-42,36v-24h22v-22h22v-22h40v68z'), 'M-32,28h64'),
];
const pane = (x: number, y: number) => fill(roundRect(x - 152, y - 98, 304, 196, 8), gradient(['#8FA6D8', '#C6D5F0']));
const flakes = Array.from({ length: 60 }, (_, i) =>
  fill(ellipse(((i * 0.618) % 1) * 620 - 310, ((i * i * 0.377 + i * 0.12) % 1) * 400 - 200, 4 + (i % 3)), '#FFFFFF'),
);
/** The heated bed under the window, with the quilts of those who have come home already. */
const kang = stack(
  cel('M-520,66H520V176H-520z', '#C9795A', {
    inside: Array.from({ length: 4 }, (_, row) => line(path`M-520,${94 + row * 26}H520`, '#A85F45', 4)).reduce((a, b) =>
      stack(a, b),
    ),
  }),
  cel(roundRect(-520, 48, 1040, 26, 8), '#E8C08A'),
  at(quilt(150), -262, 36),
  prop('teapot', 62, { x: 40, y: 22 }),
  prop('tangerine', 40, { x: 110, y: 32 }),
  prop('tangerine', 40, { x: 146, y: 32 }),
  prop('cat', 78, { x: 276, y: 16 }),
);
const frame = ['M-324,-212H324', 'M-324,212H324', 'M-324,-212V212', 'M324,-212V212', 'M0,-212V212', 'M-324,0H324'];

export default pictures('f30014', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', gradient(['#E9B88A', '#F3D2A6'])),
      Array.from({ length: 12 }, (_, i) => line(path`M-500,${-800 + i * 70}H500`, '#DDA877', 4)),
      fill('M-500,90h1000v785h-1000z', '#C98557'),
      line('M-500,90H500', INK, 7),
      [-3, -1, 1, 3].map((x) => line(path`M${x * 110},94L${x * 190},875`, '#B57147', 5)),
      at(kang, 0, 40),
      [-1, 1].map((side) => at(paperCut(92), side * 350, -236)),
      [-1, 1].map((side) => prop('red-paper-lantern', 84, { x: side * 356, y: -410 })),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  window: stack(
    pane(-162, -106),
    pane(162, -106),
    pane(-162, 106),
    pane(162, 106),
    flakes,
    cel('M-324,172q60,-26 120,-6t110,-8t100,6t140,-10t178,4v54h-648z', '#FFFFFF', { line: 0 }),
    frame.map((d) => line(d, INK, 30)),
    frame.map((d) => line(d, '#A8673A', 20)),
    cel(roundRect(-350, 206, 700, 24, 8), '#C98A4E'),
  ),
  board: stack(
    cel(roundRect(-206, -78, 412, 172, 22), '#E2A566', { inside: line('M-190,-30H190M-190,30H190', '#CF8F52', 4) }),
    prop('scissors', 44, { x: 176, y: -60, turn: 30 }),
  ),
  grandma: live('grandma', { mood: 'smug', look: 1, armsDo: [undefined, 'hold'] }),
  guo: live('chengGuo', { mood: 'doubt', pose: 'think', look: -1 }),
  late: live('rider', {
    mood: 'happy',
    look: -1,
    armsDo: ['wave', undefined],
    wears: [
      ['cap', '#9B78F0'],
      ['scarf', '#FF5C6A'],
    ],
    shadow: false,
  }),
  arrived: ownScreen(
    fill('M0,0h1000v1750h-1000z', gradient(['#2E3A78', '#5F74B8', '#A9BFE8'])),
    cel('M-40,1080Q240,1020 520,1060T1040,1040V1760H-40z', '#F4F8FF'),
    Array.from({ length: 60 }, (_, i) =>
      fill(ellipse((i * 397) % 1000, 380 + ((i * 631) % 760), 4 + (i % 3) * 2), '#FFFFFF'),
    ),
  ),
  // The window from inside: those on the glass, the one who was missing among them, and all hands at the latch.
  pane: ownScreen(
    [LOOKS.grandpa, LOOKS.yanLi, LOOKS.chengGuo].map((look, i) =>
      at(
        rimmed(dyed(person({ ...look, shadow: false, pose: 'cheer' }), '#FF6A5E'), 4, '#FFF1DC'),
        210 + i * 120,
        1010,
        { scale: 0.72 },
      ),
    ),
    at(rimmed(dyed(person({ ...LOOKS.grandma, shadow: false, pose: 'cheer' }), '#FF6A5E'), 4, '#FFF1DC'), 800, 1010, {
      scale: 0.72,
    }),
    line(roundRect(130, 470, 740, 590, 10), INK, 50),
    line(roundRect(130, 470, 740, 590, 10), '#A8673A', 38),
    cel(roundRect(90, 1050, 820, 44, 8), '#C98A4E'),
    cel('M0,1094H1000V1760H0z', '#E9B98A'),
    cel(roundRect(452, 1034, 110, 34, 12), '#FFCB3D'),
    [
      ['#8E6BD6', 250, 1210, -34],
      ['#35BDB2', 360, 1270, -58],
      ['#FFCB3D', 470, 1290, -80],
    ].map(([sleeve, x, y, turn]) =>
      at(arm('open', { sleeve: String(sleeve), size: 0.95, length: 420 }), Number(x) + 130, Number(y) - 150, {
        turn: Number(turn),
      }),
    ),
    [
      ['#FFFFFF', 700, 1210, 34],
      ['#FF8A3D', 600, 1270, 60],
    ].map(([sleeve, x, y, turn]) =>
      at(arm('open', { sleeve: String(sleeve), size: 0.95, length: 420 }), Number(x) - 100, Number(y) - 150, {
        flip: true,
        turn: Number(turn),
      }),
    ),
  ),
  ...Object.fromEntries(
    Object.entries(THINGS).flatMap(([name, thing]) => [
      [name, framed(cut(thing), -52, -56, 104, 112)],
      [`${name}_in`, framed(silhouette(thing, '#FFE3D8'), -52, -56, 104, 112)],
    ]),
  ),
  ...Object.fromEntries(FOLDS.map((paper, i) => [`fold${i + 1}`, paper])),
  banner: poster(
    '#E8363C',
    'plain',
    [centred(headOf({ ...LOOKS.grandma, mood: 'happy' })), 62, 116, { scale: 0.9 }],
    [cut(prop('dragon', 118)), 190, 82, { turn: 8 }],
    [prop('scissors', 56, { turn: 20 }), 262, 146],
  ),
});
