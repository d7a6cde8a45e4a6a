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
  place,
  plaque,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  standing,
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
const child = (look: Parameters<typeof person>[0]) => person({ age: 'child', outfit: 'school', ...look });

export default pictures('f30005', {
  bg: scene(
    place('schoolYard', { size: 'full', without: ['flag', 'stand'] }),
    // No ray of sun across the track: it is crossed by enough.
    put(
      stack(
        fill('M0,6H1000V60H0z', '#8CD06A'),
        fill('M0,56H1000V800H0z', '#E5785F'),
        line([96, 150, 216, 296, 400].map((y) => path`M-10,${y}Q500,${y - 22} 1010,${y}`).join(''), '#FFF6E6', 7),
      ),
      0,
      960,
    ),
    put(child({ mood: 'happy', hair: 'tail', sex: 'f', look: 1 }), 70, 1030, { scale: 0.44, behind: 'tree' }),
    put(child({ mood: 'laugh', look: 1 }), 178, 1036, { scale: 0.44 }),
    put(child({ mood: 'happy', look: -1, pose: 'cheer' }), 838, 1030, { scale: 0.44 }),
    put(child({ mood: 'laugh', sex: 'f', look: -1, hair: 'bob' }), 764, 1036, { scale: 0.44 }),
  ),
  song: live('teacher', { mood: 'shock', pose: 'run', look: 1 }),
  guo: live('chengGuo', { mood: 'laugh', pose: 'cheer', look: 1 }),
  stand: stack(
    [-1, 1].map((side) => rod(path`M${side * 34},0V250`, '#E8455E', 9)),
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
    [-104, 10].map((x) =>
      cel(roundRect(x, -470, 80, 92, 6), '#9AD4F0', {
        inside: line(path`M${x + 40},-470v92M${x},-424h80`, '#FFFFFF', 6),
      }),
    ),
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
    cel('M-40,1100L-20,380H96L110,1100z', '#9A6238', { inside: line('M20,500V760M60,640V980', '#7A4B2A', 6) }),
    cel('M60,690Q300,664 540,684L600,672L544,712Q300,700 70,780z', '#9A6238'),
    line('M590,650Q650,760 540,790T470,842', '#FFFFFF', 9, { dash: '4 20' }),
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
      [150, -6],
      [330, -10],
      [450, -20],
    ].map(([x = 0, y = 0]) => prop('red-apple', 48, { x, y })),
  ),
  ...Object.fromEntries(
    (
      [
        ['ripe1', { sex: 'f', hair: 'twin', mood: 'laugh' }],
        ['ripe2', { hair: 'spiky', mood: 'happy' }],
        ['ripe3', { sex: 'f', hair: 'bob', mood: 'love' }],
      ] as const
    ).map(([name, look]) => [
      name,
      guest(name, {
        age: 'child',
        outfit: 'school',
        pose: 'sit',
        armsDo: [undefined, 'point'],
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
