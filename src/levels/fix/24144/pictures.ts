/** A steep slope on the way home from market: one rope, two mothers, and all they have bought. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  centred,
  ellipse,
  fill,
  headOf,
  LOOKS,
  line,
  pairOf,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const cliff = stack(
  cel('M-30,792Q140,776 300,790Q420,800 412,850L436,960L402,1090L428,1230L396,1400V1760H-30z', '#C98F5E', {
    inside: line('M60,900l80,30l60,-20M160,1090l90,26l70,-30M40,1260l100,24M230,1330l90,-24', '#9A6238', 8),
  }),
  cel(
    'M-30,780Q140,752 300,772Q426,784 420,826Q380,812 340,834Q300,808 250,830Q190,806 140,828Q70,806 -30,826z',
    '#7FC45E',
  ),
);
const sign = stack(
  cel(roundRect(-170, -76, 340, 152, 16), '#FFFFFF'),
  at(words('先救谁？', 44), 0, -34),
  cel(roundRect(-146, 4, 130, 50, 12), '#FF9AB4'),
  cel(roundRect(16, 4, 130, 50, 12), '#8FD0F2'),
  at(words('亲妈', 26), -81, 30),
  at(words('丈母娘', 26), 81, 30),
  cel(ellipse(158, -66, 24), '#FF5C6A'),
  line('M150,-74l16,16M166,-74l-16,16', '#FFFFFF', 6),
);
const rope = line('M-112,-178Q-60,-214 -34,-176L72,-78M-34,-176L256,-78', '#8A5A2E', 15);
const ropeIn = line('M-112,-178Q-60,-214 -34,-176L72,-78M-34,-176L256,-78', '#E0B070', 8);
const sack = (turn: number) =>
  at(
    stack(
      cel('M-30,36Q-44,-6 -18,-20H18Q44,-6 30,36Q0,46 -30,36z', '#D9B98A'),
      line('M-18,-18h36', '#8A5A3A', 6),
      prop('mushroom', 30, { y: 10, line: 3 }),
    ),
    0,
    0,
    { turn },
  );
const curlers = stack(
  [-34, -11, 11, 34].map((x, i) =>
    at(cel(roundRect(-11, -15, 22, 30, 8), i % 2 ? C.pink : C.teal, { line: 3.5 }), x, Math.abs(x) / 4, { turn: x }),
  ),
);
const bell = stack(
  line('M-34,0H34', '#3D2436', 17),
  line('M-34,0H34', '#B9C0D8', 8),
  [-1, 1].map((s) => cel(roundRect(s * 40 - 13, -26, 26, 52, 7), '#5A6078')),
);

export default pictures('f24144', {
  bg: scene(place('clouds', { size: 'full', things: 'none' }), put(cliff, 0, 76)),
  valley: stack(
    fill(Array.from({ length: 9 }, (_, i) => ellipse(i * 96 - 380, (i % 2) * 16, 74, 40)).join(''), '#FFFFFF', {
      opacity: 0.9,
    }),
  ),
  rope: stack(rope, ropeIn),
  goats: stack([-140, -40, 60, 160].map((x, i) => prop(i % 2 ? 'ram' : 'goat', 132, { x, y: (i % 2) * 10 }))),
  nuo: pairOf('chengNuo', { mood: 'scared', pose: 'give', tilt: -6 }, { mood: 'laugh', pose: 'hips' }),
  yan: pairOf('yanLi', { mood: 'angry', pose: 'hang' }, { mood: 'laugh', pose: 'sit' }, { shadow: false }),
  he: repaired(
    'heManyi',
    { shadow: false },
    {
      whole: [
        { mood: 'doubt', pose: 'hang' },
        { mood: 'happy', pose: 'sit' },
      ],
    },
    {
      paint: [
        'face',
        stack(
          fill(ellipse(-34, 22, 20, 13) + ellipse(34, 22, 20, 13), '#FF4B6A', { opacity: 0.8 }),
          line('M-46,-14q16,-16 32,0M14,-14q16,-16 32,0', '#3F6FE0', 8),
        ),
        false,
      ],
    },
  ),
  sign,
  bag: prop('handbag', 96),
  bottle: bottle('卸妆', { height: 94, colour: '#8FD0E8' }),
  sacks: stack(at(sack(-10), -24, 0), at(sack(12), 24, 6)),
  soy: bottle('酱油', { height: 92, colour: '#6B3A2E' }),
  heels: stack(prop('high-heeled-shoe', 62, { x: -22 }), prop('high-heeled-shoe', 62, { x: 22, y: 6 })),
  skirt: prop('dress', 104),
  pomelo: stack(
    cel(ellipse(0, 6, 46, 44), '#E8D95A'),
    cel('M-6,-34Q0,-52 22,-50Q16,-34 -6,-34z', '#5CB85C', { line: 4 }),
  ),
  curlers,
  apples: stack(
    prop('red-apple', 50, { x: -24, y: 8 }),
    prop('red-apple', 50, { x: 24, y: 8 }),
    prop('red-apple', 50, { y: -16 }),
  ),
  boxed: stack(
    cel(roundRect(-36, -16, 72, 40, 6), '#7A2A4E'),
    cel('M-36,-16L-28,-42H28L36,-16z', '#B8405E'),
    cel(ellipse(0, 4, 8), C.yellow, { line: 3 }),
  ),
  jar: stack(
    cel(roundRect(-32, -34, 64, 76, 14), '#CFEAF2', {
      inside: fill(
        [-16, 0, 16, -8, 10].map((x, i) => ellipse(x, 30 - Math.floor(i / 3) * 14, 11, 6)).join(''),
        '#FFCB3D',
      ),
    }),
    cel(roundRect(-36, -46, 72, 18, 6), '#E8505F'),
  ),
  keys: stack(
    prop('old-key', 56, { turn: -30 }),
    prop('old-key', 56, { turn: 10, x: 12 }),
    prop('old-key', 56, { turn: 50, x: 22 }),
  ),
  bells: stack(at(bell, 0, -14), at(bell, 10, 22, { turn: 10 })),
  banner: card.plain(
    card.ground('plain', '#8FD8F2'),
    [line('M151,-10V70M151,60L92,110M151,60L210,110', '#3D2436', 17), 0, 0],
    [line('M151,-10V70M151,60L92,110M151,60L210,110', '#E0B070', 8), 0, 0],
    [centred(headOf({ ...LOOKS.yanLi, mood: 'angry', look: 1 })), 70, 118, { scale: 0.86 }],
    [centred(headOf({ ...LOOKS.heManyi, mood: 'angry', look: -1 })), 232, 118, { scale: 0.86 }],
    [stack(cel(ellipse(0, 6, 46, 44), '#E8D95A')), 151, 144, { scale: 0.8 }],
  ),
});
