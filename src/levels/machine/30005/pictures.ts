/** A school yard at half past seven on Teachers' Day; presents are forbidden, throwing them is not. */
import {
  at,
  cast,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  line,
  live,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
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
    at(
      stack(cel(roundRect(-25, -10, 50, 20, 4), '#FFF6E3', { line: 3 }), at(words('不是礼', 14), 0, 0)),
      x + 14,
      y - 8,
    ),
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
  at(stack(cel(roundRect(-40, -15, 80, 30, 5), '#FFF6E3', { line: 3 }), at(words('不是礼', 22), 0, 0)), 0, 4, {
    turn: -8,
  }),
);
const child = (look: Parameters<typeof person>[0]) => person({ age: 'child', outfit: 'school', ...look });

export default pictures('f30005', {
  bg: scene(
    place('schoolYard', { size: 'full', time: 'dawn', without: ['flag'] }),
    put(child({ mood: 'happy', hair: 'tail', sex: 'f', look: 1 }), 70, 1030, { scale: 0.44, behind: 'tree' }),
    put(child({ mood: 'laugh', look: 1 }), 178, 1036, { scale: 0.44 }),
    put(child({ mood: 'happy', look: -1, pose: 'cheer' }), 838, 1030, { scale: 0.44 }),
    put(child({ mood: 'laugh', sex: 'f', look: -1, hair: 'bob' }), 764, 1036, { scale: 0.44 }),
  ),
  song: live('teacher', { mood: 'shock', pose: 'run', look: 1 }),
  guo: live('chengGuo', { mood: 'laugh', pose: 'point', look: -1 }),
  gate: at(
    stack(
      line('M-300,0V-300M300,0V-300', '#3D2436', 26),
      line('M-300,0V-300M300,0V-300', '#E8455E', 16),
      cel(roundRect(-316, -350, 632, 62, 10), '#E8455E'),
      at(words('老师好，请空手进门', 36, { colour: '#FFF6E3' }), 0, -319),
    ),
    0,
    0,
  ),
  thrower: stack(
    at(groundShadow(110), 0, 66),
    line('M-26,16L-40,62M26,16L40,62', '#3D2436', 15),
    line('M-26,16L-40,62M26,16L40,62', '#9AA5D6', 7),
    cel(roundRect(-46, -36, 92, 58, 12), '#5F8FE0'),
    at(cel(roundRect(-17, -62, 34, 50, 8), '#4A4763'), 0, -18),
    standing('red-apple', 34, { x: -24, y: -34 }),
    standing('red-apple', 34, { x: 26, y: -34 }),
    fill(ellipse(0, -4, 10), '#FFCB3D'),
  ),
  pole: stack(
    at(groundShadow(90), 0, 0),
    cel(roundRect(-34, -18, 68, 20, 5), '#C3BCD2'),
    line('M0,-16V-560', '#3D2436', 15),
    line('M0,-16V-560', '#DDE3FA', 7),
    cel('M8,-556q60,-20 100,6t90,-4v104q-60,22 -96,-2t-94,8z', '#FF5C6A'),
    fill(ellipse(0, -566, 11), '#FFCB3D'),
  ),
  box: stack(
    at(groundShadow(150), 0, 0),
    [0, 1, 2, 3].map((i) =>
      cel(
        path`M${-62 + i * 2},${-i * 45}L${-60 + i * 2},${-45 - i * 45}H${60 - i * 2}L${62 - i * 2},${-i * 45}z`,
        i % 2 ? '#E8B57A' : '#D99A5C',
        {
          inside: fill(roundRect(-22, -30 - i * 45, 44, 14, 7), '#8A5230'),
        },
      ),
    ),
    cel(roundRect(-60, -210, 120, 34, 14), '#8E6BD6'),
  ),
  school: stack(
    cel('M-130,0V-380H140V0z', '#F7DD95', { inside: line('M-130,-60H140M-130,-320H140', '#E0B765', 5) }),
    cel(roundRect(-40, -230, 150, 232, 10), '#8A5A3C', { inside: line('M36,-230V0', '#5A3A2C', 6) }),
    fill([ellipse(22, -108, 6), ellipse(50, -108, 6)].join(''), '#FFCB3D'),
    at(stack(cel(roundRect(-92, -24, 184, 48, 8), '#FFFFFF'), at(words('教师办公室', 28), 0, 0)), 30, -276),
  ),
  greeting,
  apple,
  parcel: prop('wrapped-gift', 42),
  petal: prop('cherry-blossom', 24),
  plane: stack(prop('small-airplane', 78, { flip: true }), at(words('花', 18), 0, 0)),
  melon,
  present: prop('red-apple', 36),
  paper: stack(
    cel('M-90,20L96,-50L10,60L-10,26z', '#FFFFFF'),
    cel('M-90,20L96,-50L-10,26z', '#FFF6E3'),
    at(words('100', 34, { colour: '#E8455E' }), -2, -2, { turn: -16 }),
  ),
  pen: prop('pencil', 56),
  banner: poster(
    '#FFB36B',
    'rays',
    [cast('teacher', { mood: 'shock', pose: 'run', look: 1, shadow: false }), 222, 224, { scale: 0.6 }],
    [apple, 116, 66, { scale: 1.7 }],
    [apple, 46, 126, { scale: 1.5 }],
    [line('M8,52h34M126,134h26M0,84h22', '#FFFFFF', 7), 0, 0],
  ),
});
