/** A school yard at half past seven on Teachers' Day; presents are forbidden, throwing them is not. */
import {
  at,
  cast,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  guest,
  line,
  live,
  ownScreen,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  rod,
  roundRect,
  skyline,
  stack,
  standing,
  tree,
  words,
} from '../../../../kit/index.ts';

/** Everything has a note on it. */
const noted = (thing: Drawing, x = 16, y = -14) =>
  stack(
    thing,
    line(`M${x - 10},${y + 10}L${x},${y}`, '#3D2436', 2.5),
    at(plaque('不是礼', 14, { width: 50, colour: '#FFF6E3', line: 3 }), x + 14, y - 8),
  );
const apple = noted(prop('red-apple', 44), 12, -18);
const greeting = noted(prop('love-letter', 46), 10, -18);
const melon = stack(
  cel(ellipse(0, 0, 51), '#6BAF5E', {
    inside: stack(
      [-34, -12, 12, 34].map((x) => line(`M${x},-50q${x / 3},50 0,100`, '#3E7F48', 7)),
      fill(ellipse(-16, -22, 12, 8), '#B7E0A0'),
    ),
  }),
  at(plaque('不是礼', 22, { width: 80, height: 30, colour: '#FFF6E3', line: 3 }), 0, 4, {
    turn: -8,
  }),
);
/** A test with full marks, folded into a plane. */
const test = stack(
  cel('M-120,30L124,-66L-14,84L-20,86z', '#E3DCEB'),
  cel('M-120,30L124,-66L-20,86z', '#FFFFFF'),
  cel('M-120,30L124,-66L-56,10z', '#FFF6E3'),
  at(words('100', 46, { colour: '#E8455E' }), 20, 10, { turn: -24 }),
);
/** The next ones, in the hands of the class. */
const ready = at(test, 16, -18, { scale: 0.5 });
const child = (look: Parameters<typeof person>[0]) => person({ age: 'child', outfit: 'school', ...look });

export default pictures('f30005', {
  bg: ownScreen(
    '#8FD3F8',
    fill(
      [ellipse(250, 520, 60, 22), ellipse(290, 500, 44, 30), ellipse(560, 610, 66, 22), ellipse(530, 592, 40, 28)].join(
        '',
      ),
      '#FFFFFF',
    ),
    at(skyline(1000, '#A9CBE8', 2, 1), 0, 940),
    // They are up in the tree already.
    at(child({ mood: 'laugh', look: 1 }), 290, 776, { scale: 0.46 }),
    at(child({ mood: 'happy', sex: 'f', look: 1, hair: 'bob' }), 366, 780, { scale: 0.46 }),
    at(tree({ size: 1.1 }), 330, 980),
    at(tree({ size: 0.9, colour: '#58B85C' }), 600, 976),
    fill('M0,966H1000V1030H0z', '#8CD06A'),
    fill('M0,1016H1000V1750H0z', '#E5785F'),
    line([1056, 1110, 1176, 1256, 1360].map((y) => path`M-10,${y}Q500,${y - 22} 1010,${y}`).join(''), '#FFF6E6', 7),
  ),
  song: live('teacher', { mood: 'shock', pose: 'run', look: 1 }),
  guo: live('chengGuo', { mood: 'laugh', pose: 'cheer', look: 1 }),
  /** The school's own notice, with a roof that carries a corridor. */
  stand: stack(
    [-1, 1].map((side) => rod(path`M${side * 34},0V250`, '#E8455E', 9)),
    cel(roundRect(-42, 8, 84, 116, 5), '#FFF6E3'),
    at(words('今天', 30), 0, 36),
    at(words('不收礼', 26, { colour: '#D8402F' }), 0, 70),
    at(prop('wrapped-gift', 30, { line: 3 }), 0, 102),
    line('M-16,88L16,116', '#D8402F', 6),
    cel(roundRect(-48, -11, 96, 22, 8), '#E8455E', { inside: line('M-38,-4H30', '#FF8A9A', 4) }),
  ),
  canopy: stack(
    line('M30,0L42,-60M-30,0L42,-60', '#3D2436', 4),
    cel(roundRect(-42, -10, 90, 20, 5), '#E8455E', { inside: line('M-34,-3H30', '#FF8A9A', 4) }),
  ),
  thrower: stack(
    at(groundShadow(110), 0, 66),
    rod('M-26,16L-40,62M26,16L40,62', '#9AA5D6', 7, { line: 4 }),
    cel(roundRect(-46, -36, 92, 58, 12), '#5F8FE0'),
    at(cel(roundRect(-17, -62, 34, 50, 8), '#4A4763'), 0, -18),
    standing('red-apple', 34, { x: -24, y: -34 }),
    standing('red-apple', 34, { x: 26, y: -34 }),
    fill(ellipse(0, -4, 10), '#FFCB3D'),
  ),
  box: stack(
    at(groundShadow(150), 0, 0),
    [0, 1].map((i) =>
      cel(
        path`M${-62 + i * 2},${-i * 45}L${-60 + i * 2},${-45 - i * 45}H${60 - i * 2}L${62 - i * 2},${-i * 45}z`,
        i % 2 ? '#E8B57A' : '#D99A5C',
        {
          inside: fill(roundRect(-22, -30 - i * 45, 44, 14, 7), '#8A5230'),
        },
      ),
    ),
    cel(roundRect(-62, -106, 124, 24, 11), '#8E6BD6'),
  ),
  volley: stack(
    line('M240,30Q90,-110 -110,70', '#FFFFFF', 6, { dash: '4 18', opacity: 0.9 }),
    at(apple, 120, -30, { scale: 1.15 }),
    at(apple, 4, -22, { scale: 1.15, turn: -14 }),
    at(apple, -104, 62, { scale: 1.15, turn: -30 }),
  ),
  school: stack(
    cel('M-120,0V-540H140V0z', '#F7DD95', { inside: line('M-120,-30H140M-120,-500H140', '#E0B765', 5) }),
    cel('M-130,-548H140V-522H-130z', '#E9A567'),
    cel(roundRect(-92, -522, 56, 174, 6), '#E8455E'),
    [...'三加一小学'].map((sign, i) => at(words(sign, 30, { colour: '#FFFFFF' }), -64, -502 + i * 33)),
    at(
      stack(
        cel(roundRect(-46, -42, 92, 84, 8), '#FFFFFF'),
        at(words('空手', 32), 0, -18),
        at(words('进门', 32), 0, 18),
      ),
      -64,
      -296,
    ),
    cel(roundRect(-104, -232, 106, 234, 8), '#5A3A2C'),
    cel('M2,-232L44,-214V14L2,0z', '#8A5A3C'),
  ),
  greeting,
  apple,
  parcel: prop('wrapped-gift', 42),
  petal: prop('cherry-blossom', 24),
  plane: stack(prop('small-airplane', 78, { flip: true }), at(words('花', 18), 0, 0)),
  melon,
  present: prop('red-apple', 36),
  test,
  keeper: live('teacher', {
    mood: 'laugh',
    look: 1,
    armsDo: [{ to: [-26, 470] }, { to: [40, 470] }],
    legsDo: [undefined, { to: [60, 50] }],
    shadow: false,
  }),
  head: guest('校长', {
    age: 'old',
    hair: 'bald',
    outfit: 'suit',
    mood: 'calm',
    look: -1,
    wears: ['glasses'],
    armsDo: [{ to: [-64, 132] }, undefined],
    holds: [
      stack(
        cel(roundRect(-62, -134, 124, 150, 8), '#FFCB3D'),
        at(words('收礼', 40), 0, -102),
        at(words('0', 66, { colour: '#D8402F' }), 0, -48),
      ),
    ],
  }),
  /** Nobody has given anything: the class has thrown its homework from the tree, the headmaster counts. */
  leap: ownScreen(
    '#8FD3F8',
    at(cel(ellipse(760, 500, 70), '#FFE27A', { line: 0 }), 0, 0),
    cel('M-20,1010Q200,930 480,980T1020,950V1100H-20z', '#8CCB6E'),
    fill('M0,1060H1000V1750H0z', '#E0755C'),
    line('M-20,1060H1020M-20,1130H1020M-20,1220H1020M-20,1330H1020', '#FFFFFF', 7),
    cel('M96,1110Q150,1040 146,380H250Q236,1040 290,1110z', '#9A6238', {
      inside: line('M180,500V760M214,640V980', '#7A4B2A', 6),
    }),
    cel('M222,700Q400,668 600,684L660,668L604,712Q400,704 226,800z', '#9A6238'),
    fill('M206,706L236,702V790L206,800z', '#9A6238'),
    line('M648,660Q720,730 640,770', '#FFFFFF', 9, { dash: '4 20' }),
  ),
  leaves: stack(
    cel(
      'M-180,60Q-240,-40 -120,-90Q-80,-200 60,-150Q160,-220 260,-140Q380,-190 440,-90Q560,-80 520,10Q480,70 380,30Q280,80 200,34Q100,90 20,40Q-80,110 -180,60z',
      '#5DBB63',
      {
        inside: fill(
          [ellipse(-20, -70, 40, 16), ellipse(220, -90, 46, 16), ellipse(400, -50, 30, 12)].join(''),
          '#8ED88A',
        ),
      },
    ),
    [
      [-40, 10],
      [236, -24],
      [450, -20],
    ].map(([x = 0, y = 0]) => prop('red-apple', 48, { x, y })),
  ),
  ...Object.fromEntries(
    (
      [
        ['ripe1', { hair: 'spiky', mood: 'laugh', armsDo: [undefined, { to: [52, 120] }], holds: [undefined, ready] }],
        ['ripe2', { sex: 'f', hair: 'twin', mood: 'love', armsDo: [undefined, 'point'] }],
      ] as const
    ).map(([name, look]) => [
      name,
      guest(name, {
        age: 'child',
        outfit: 'school',
        pose: 'sit',
        look: 1,
        shadow: false,
        ...look,
      }),
    ]),
  ),
  pen: prop('pencil', 56),
  banner: poster(
    '#FFB36B',
    'rays',
    [cast('teacher', { mood: 'shock', pose: 'run', look: 1, shadow: false }), 222, 232, { scale: 0.55 }],
    [apple, 116, 66, { scale: 1.7 }],
    [apple, 46, 126, { scale: 1.5 }],
    [line('M8,52h34M126,134h26M0,84h22', '#FFFFFF', 7), 0, 0],
  ),
});
