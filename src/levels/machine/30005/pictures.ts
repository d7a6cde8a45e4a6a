/** A school yard at half past seven on Teachers' Day; presents are forbidden, throwing them is not. */
import {
  at,
  cast,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  guest,
  halfHidden,
  INK,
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
/** An apple with an aim. */
const chaser = stack(
  line('M64,-30H104M70,0H124M64,30H98', '#FFFFFF', 8),
  prop('red-apple', 108),
  [-30, 6].map((x) => stack(cel(ellipse(x, 0, 14), '#FFFFFF', { line: 4 }), fill(ellipse(x - 5, 5, 6.5), INK))),
  // It means well.
  fill(ellipse(-46, 18, 9, 6) + ellipse(24, 18, 9, 6), '#FF9DA8'),
  cel('M-28,20Q-12,26 6,20Q2,42 -12,42Q-26,40 -28,20z', '#8E2B3A', { line: 4 }),
  prop('red-heart', 30, { x: -58, y: -40, turn: -14 }),
  line('M30,-44L44,-62', INK, 3),
  at(plaque('不是礼', 22, { width: 78, colour: '#FFF6E3', line: 4 }), 60, -72, { turn: 10 }),
);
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
const TICK = 'M-26,0L-8,22L34,-30';
/** Read, found right, and given back. */
const marked = (size: number) =>
  stack(
    prop('red-apple', size, { y: -size / 2 }),
    at(line(TICK, '#FFFFFF', 12), 0, -size * 0.42, { scale: size / 110 }),
  );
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
  /** They have seen her. */
  volley: stack(
    line('M240,30Q120,-130 -130,90', '#FFFFFF', 8, { dash: '4 22', opacity: 0.9 }),
    at(chaser, 150, -40, { scale: 0.62 }),
    at(chaser, 40, -34, { scale: 0.86, turn: -12 }),
    at(chaser, -104, 66, { scale: 1.2, turn: -26 }),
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
  greeting: apple,
  apple,
  parcel: prop('wrapped-gift', 42),
  petal: prop('cherry-blossom', 24),
  plane: stack(prop('small-airplane', 78, { flip: true }), at(words('花', 18), 0, 0)),
  melon,
  present: prop('red-apple', 36),
  /** All that has hit her is homework, so she marks it; the headmaster counts. */
  office: ownScreen(
    '#F9E8C2',
    fill('M0,930H1000V1750H0z', '#9CCBB0'),
    line('M0,930H1000', '#6FA88A', 9),
    cel(roundRect(150, 446, 470, 410, 10), '#FFFFFF'),
    clipTo(
      stack(
        fill('M170,466H600V836H170z', '#8FD3F8'),
        cel(ellipse(560, 520, 150, 100), '#5DBB63', { inside: fill(ellipse(510, 490, 40, 18), '#8ED88A') }),
        [
          [470, 520],
          [560, 560],
        ].map(([x = 0, y = 0]) => prop('red-apple', 44, { x, y })),
        at(child({ hair: 'spiky', mood: 'laugh', look: 1, pose: 'wave' }), 256, 970, {
          scale: 1.08,
        }),
        at(child({ sex: 'f', hair: 'twin', mood: 'love', pose: 'cheeks', look: -1 }), 474, 970, { scale: 1 }),
      ),
      roundRect(170, 466, 430, 370, 4),
    ),
    cel(roundRect(130, 840, 510, 26, 8), '#E9A567'),
    at(
      stack(
        cel(roundRect(-100, -70, 200, 140, 8), '#3F7A5C', { line: 9, ink: '#8A5A3C' }),
        at(words('今天', 40, { colour: '#FFFFFF' }), 0, -26),
        at(words('不收礼', 44, { colour: '#FFE27A' }), 0, 28),
      ),
      748,
      540,
    ),
  ),
  desk: stack(
    cel('M-430,-50H430L470,30H-470z', '#D99A5C', { inside: line('M-380,-26H-120M40,0H330', '#B9784A', 5) }),
    cel('M-470,30H470V330H-470z', '#A8673A', { inside: line('M-470,50H470', '#7A4632', 6) }),
    cel(roundRect(60, 90, 320, 110, 8), '#B9784A'),
    cel(ellipse(220, 146, 17), '#FFCB3D'),
    // The best answer of the class.
    at(groundShadow(230), -10, -6),
    cel(ellipse(-10, -138, 146, 134), '#6BAF5E', {
      inside: stack(
        [-100, -50, 0, 50, 100].map((x) => line(path`M${-10 + x},-276q${x / 2.4},138 0,276`, '#3E7F48', 15)),
        fill(ellipse(-70, -216, 34, 20), '#B7E0A0'),
      ),
    }),
    rod('M-10,-270Q-14,-300 14,-306', '#3E7F48', 10),
    at(plaque('作业', 40, { colour: '#FFF6E3' }), -20, -66, { turn: -5 }),
    // Her pencil, pressed hard and gone over twice.
    at(
      stack(
        line('M-27,-1Q-16,8 -8,23Q6,-10 35,-31', '#E8303F', 9),
        line('M-24,4Q-14,12 -6,20Q10,-8 30,-24', '#FF6A70', 3),
        line('M-30,-6L-9,17L37,-36', '#E8303F', 3),
      ),
      24,
      -176,
      { scale: 2 },
    ),
    // More of it has come than fits on the desk.
    at(
      stack(
        [-80, -20, 44, 86, -50, 16].map((x, i) => prop('red-apple', 74, { x, y: i > 3 ? -176 : -136 })),
        cel('M-130,-120H130L114,70H-114z', '#E8B57A', { inside: line('M-124,-96H124', '#B9784A', 6) }),
        at(words('作业', 54), 0, -34),
      ),
      -220,
      216,
    ),
  ),
  done: stack(
    at(
      stack(
        cel(roundRect(-62, -108, 124, 108, 8), '#FFCB3D'),
        at(words('收礼', 38), 0, -82),
        at(words('0', 58, { colour: '#D8402F' }), 0, -34),
      ),
      -272,
      6,
    ),
    [
      [216, 4, 66],
      [286, -10, 66],
      [350, 8, 66],
      [318, -52, 62],
    ].map(([x = 0, y = 0, size = 0]) => at(marked(size), x, y)),
  ),
  marker: halfHidden(
    live('teacher', {
      mood: 'smug',
      look: -1,
      armsDo: [{ to: [-96, 262] }, 'hips'],
      holds: [stack(rod('M-34,10L40,-46', '#E8303F', 9), fill('M-44,18L-38,4L-28,12z', '#E8303F')), undefined],
    }),
    200,
  ),
  head: halfHidden(
    guest('校长', {
      age: 'old',
      hair: 'bald',
      outfit: 'suit',
      mood: 'shock',
      look: 1,
      tilt: 10,
      wears: ['glasses'],
      armsDo: [undefined, { to: [76, 246] }],
      holds: [undefined, prop('magnifying-glass-tilted-left', 90, { x: 14, y: -30 })],
    }),
    198,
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
